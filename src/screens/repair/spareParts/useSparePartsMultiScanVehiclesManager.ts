import {useDispatch} from 'react-redux';

import {useMultiScanVehiclesManager} from '../../../components/scanner/useMultiScanVehiclesManager';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';

const allowedStates = [VehicleState.BEING_SERVICED, VehicleState.WAITING_FOR_SERVICE];

/**
 * Manages the list of scanned vehicles. Accepts only vehicles of the same model that are being serviced or waiting for
 * service.
 */
export function useSparePartsMultiScanVehiclesManager() {
  const dispatch = useDispatch();
  return useMultiScanVehiclesManager({
    allowedStates,
    onAddVehicle: ({vehicle_id}, vehicle_handle) =>
      dispatch(sparePartsActions.addVehicle({vehicle_id, vehicle_handle})),
  });
}
