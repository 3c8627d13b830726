import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {createAction, createAsyncAction} from '../../helpers/actions';
import {vehicleStateForRepairResetStateAction} from '../../service/vehicleAndReports/actions';

export interface VehicleDetailsRequest {
  vehicleHandle: VehicleHandle;
  /** True if the handle comes from a scanned code. */
  isScanned?: boolean;
  /**
   * True to refresh the vehicle without showing a loading state. If the vehicle has already loaded, its card also stays
   * visible when the request fails.
   */
  inBackground?: boolean;
  /** True to also load the vehicle's repair record. */
  isVehicleStateRequired?: boolean;
}

/**
 * Loads a vehicle unless it's already loading. Background requests are skipped while any request for vehicle details is
 * in flight.
 */
export const getVehicleDetailsAction = createAction<VehicleDetailsRequest>('@vehicleDetails/REQUEST_VEHICLE_DETAILS');

export const getVehicleDetailsAsyncAction = createAsyncAction<
  VehicleDetailsRequest,
  {vehicleHandle: VehicleHandle; details: VehicleDetailsRecord},
  {vehicleHandle: VehicleHandle; error: Error; inBackground?: boolean}
>('@vehicleDetails/VEHICLE_DETAILS_REQUEST_START', {dropResponseOn: [vehicleStateForRepairResetStateAction]});

interface VehicleDetailsPollingOptions {
  initialDelayMs?: number | null;
  periodMs?: number | null;
  /** Defaults to the selected vehicle. */
  vehicleHandle?: VehicleHandle;
}

export const pollVehicleDetailsStartAction = createAction<VehicleDetailsPollingOptions | void>(
  '@vehicleDetails/VEHICLE_DETAILS_POLLING_START',
);
export const pollVehiclesDetailsStopAction = createAction('@vehicleDetails/VEHICLE_DETAILS_POLLING_STOP');
/**
 * Clears the current `error` of the vehicle details state. If a vehicle handle is given, also clears the error stored
 * for that handle.
 */
export const dismissVehicleDetailsError = createAction<{vehicleHandle?: VehicleHandle}>(
  '@vehicleDetails/VEHICLE_DETAILS_ERROR_DISMISS',
);
