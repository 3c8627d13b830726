import {useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {selectSelectedVehicleDetails} from '../../rdx/vehicle/selectors';
import {isVehicleUnlocked} from '../../rdx/vehicle/vehicleRecords';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';

/** Shows how long a vehicle stays unlocked. */
export function VehicleUnlockTopOverlay({
  vehicleDetails: details,
}: {
  vehicleDetails?: Pick<VehicleDetailsRecord, 'vehicle_id' | 'unlocked_for_test_until'> | null;
}) {
  const unlocked = details && isVehicleUnlocked(details) ? details : undefined;
  const shown = useLastDefinedValue(unlocked);
  return (
    shown && (
      <TopOverlayNotification
        // A banner only calculates its duration when it becomes visible. This key mounts a new banner for each vehicle
        // and end time.
        key={`${shown.vehicle_id} until ${shown.unlocked_for_test_until}`}
        variant="action"
        isVisible={unlocked !== undefined}
        titleIntlId={$tk.views.ComponentUnlock.unlocked}
        openTillTimestamp={shown.unlocked_for_test_until!}
      />
    )
  );
}

export function UnlockTopOverlay() {
  const vehicleDetails = useSelector(selectSelectedVehicleDetails);
  return <VehicleUnlockTopOverlay vehicleDetails={vehicleDetails} />;
}
