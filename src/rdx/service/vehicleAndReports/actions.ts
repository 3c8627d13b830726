import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {createAction, createAsyncAction} from '../../helpers/actions';

export const vehicleStateAsyncActions = createAsyncAction<
  {
    vehicle_handle: VehicleHandle;
    /** Keeps what is shown until the answer is there. */
    inBackground?: boolean;
  },
  VehicleAndReportsState
>('@service/REQUEST_VEHICLE_STATE_START');
export const getVehicleStateForRepairDismissErrorAction = createAction('@service/REQUEST_VEHICLE_STATE_DISMISS_ERROR');
