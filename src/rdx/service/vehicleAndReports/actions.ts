import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {createAction, createAsyncAction} from '../../helpers/actions';

export const vehicleStateForRepairResetStateAction = createAction('@service/VEHICLE_STATE_FOR_REPAIR_RESET_STATE');

/** Takes a scanned vehicle into repair. */
export const vehicleStateForRepairAsyncActions = createAsyncAction<
  {vehicle_handle: VehicleHandle; is_scanned: boolean},
  VehicleAndReportsState
>('@service/REQUEST_VEHICLE_STATE_FOR_REPAIR_START', {resetOn: [vehicleStateForRepairResetStateAction]});

/** Loads the record anew. A late answer must not bring back the vehicle from before a scan. */
export const vehicleStateAsyncActions = createAsyncAction<
  {
    vehicle_handle: VehicleHandle;
    /** Keeps what is shown until the answer is there. */
    inBackground?: boolean;
    /** The vehicle has changed: what is shown is not true until there is an answer. */
    isOutdated?: boolean;
  },
  VehicleAndReportsState
>('@service/REQUEST_VEHICLE_STATE_START', {
  resetOn: [vehicleStateForRepairResetStateAction],
  dropResponseOn: [vehicleStateForRepairAsyncActions.request],
});
export const getVehicleStateForRepairDismissErrorAction = createAction('@service/REQUEST_VEHICLE_STATE_DISMISS_ERROR');
