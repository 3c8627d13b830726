import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {createAction} from '../../helpers/actions';

export interface VehicleLookupRequest {
  vehicleHandle: VehicleHandle;
  /** True if the code was scanned with the camera. */
  byScanner: boolean;
  /** True if the vehicle was found by its Bluetooth beacon. */
  byBluetooth: boolean;
}

export const scannedVehicleOperationStartAction = createAction<VehicleLookupRequest>(
  '@collection/SCANNED_VEHICLE_ACTION_START',
);
export const scannedVehicleSetUuidAction = createAction<string>('@collection/SCANNED_VEHICLE_SET_UUID');
export const scannedVehicleOperationDoneAction = createAction('@collection/SCANNED_VEHICLE_ACTION_DONE');
export const scannedVehicleOperationFailureAction = createAction<Error>('@collection/SCANNED_VEHICLE_ACTION_FAILURE');
export const resetScannerOperationStateAction = createAction('@collection/SCANNED_VEHICLE_ACTION_RESET');
