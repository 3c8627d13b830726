/*
 * Mounts the ring and unlock overlays together and gives the unlock overlay the details of the
 * reported vehicle.
 */
import {useSelector} from 'react-redux';

import {RingTopOverlay} from '../../../components/vehicleActions/RingTopOverlay';
import {VehicleUnlockTopOverlay} from '../../../components/vehicleActions/UnlockTopOverlay';
import type {RootState} from '../../../rdx/rootState';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {selectVehicleDetailsByUuid} from '../../../rdx/vehicle/details/selectors';

export function RepairTopOverlays() {
  // Before a vehicle is loaded, the lookup runs with an undefined UUID, and both overlays are
  // still mounted.
  const details = useSelector((state: RootState) =>
    selectVehicleDetailsByUuid(state, selectReportedVehicle(state)?.uuid),
  );
  return (
    <>
      <RingTopOverlay />
      <VehicleUnlockTopOverlay vehicleDetails={details} />
    </>
  );
}
