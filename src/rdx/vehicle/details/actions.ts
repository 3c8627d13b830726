import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {createAction, createAsyncAction} from '../../helpers/actions';

export interface VehicleDetailsRequest {
  vehicleHandle: VehicleHandle;
  /** The handle comes from a scanned code. */
  isScanned?: boolean;
  /** A refresh that shows no loading. */
  inBackground?: boolean;
  /** Loads what the workshop knows about the vehicle as well. */
  isVehicleStateRequired?: boolean;
}

/** Asks for a vehicle unless that is being done already. In the background it asks only while no other request runs. */
export const getVehicleDetailsAction = createAction<VehicleDetailsRequest>('@vehicleDetails/REQUEST_VEHICLE_DETAILS');

export const getVehicleDetailsAsyncAction = createAsyncAction<
  VehicleDetailsRequest,
  {vehicleHandle: VehicleHandle; details: VehicleDetailsRecord},
  {vehicleHandle: VehicleHandle; error: Error; inBackground?: boolean}
>('@vehicleDetails/VEHICLE_DETAILS_REQUEST_START');

interface VehicleDetailsPolling {
  /** Milliseconds until the first request. */
  initialDelayMs?: number | null;
  /** Milliseconds between requests. */
  periodMs?: number | null;
  /** The selected vehicle by default. */
  vehicleHandle?: VehicleHandle;
}

export const pollVehicleDetailsStartAction = createAction<VehicleDetailsPolling | void>(
  '@vehicleDetails/VEHICLE_DETAILS_POLLING_START',
);
export const pollVehiclesDetailsStopAction = createAction('@vehicleDetails/VEHICLE_DETAILS_POLLING_STOP');
/** Without a handle it clears only the error of the whole cache. */
export const dismissVehicleDetailsError = createAction<{vehicleHandle?: VehicleHandle}>(
  '@vehicleDetails/VEHICLE_DETAILS_ERROR_DISMISS',
);
