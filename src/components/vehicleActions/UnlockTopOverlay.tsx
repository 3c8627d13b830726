import {useSelector} from 'react-redux';

import {selectSelectedVehicleDetails} from '../../rdx/vehicle/selectors';
import {isVehicleUnlocked} from '../../rdx/vehicle/vehicleRecords';
import {useLastDefined} from '../../utils/hooks/useLastDefined';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';

/** Tells how long the selected vehicle stays unlocked. */
export function UnlockTopOverlay() {
  const details = useSelector(selectSelectedVehicleDetails);
  const unlocked = details && isVehicleUnlocked(details) ? details : undefined;
  const shown = useLastDefined(unlocked);
  return (
    shown && (
      <TopOverlayNotification
        // Another vehicle or another time is another banner: it reckons its time when it appears.
        key={`${shown.vehicle_id} until ${shown.unlocked_for_test_until}`}
        variant="action"
        isVisible={unlocked !== undefined}
        titleIntlId={$tk.views.ComponentUnlock.unlocked}
        openTillTimestamp={shown.unlocked_for_test_until!}
      />
    )
  );
}
