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
/**
 * Dismisses the error, and gives up the lookup of a scanned or typed code. Keeps a vehicle that has been found, and
 * doesn't affect a lookup by Bluetooth.
 */
export const resetScannerOperationStateAction = createAction('@collection/SCANNED_VEHICLE_ACTION_RESET');
