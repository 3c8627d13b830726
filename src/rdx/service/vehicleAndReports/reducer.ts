import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import {createReducer, keepIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {getVehicleStateForRepairDismissErrorAction, vehicleStateAsyncActions} from './actions';

interface VehicleAndReportsSlice {
  vehicleState?: VehicleAndReportsState;
  vehicleStateRequestState: NetworkRequestState;
}

export const vehicleStateForRepairReducer = createReducer<VehicleAndReportsSlice>(
  {vehicleStateRequestState: NetworkRequestState.NOT_REQUESTED},
  [
    on(vehicleStateAsyncActions.request, ({vehicleState}, {inBackground}) => ({
      ...(inBackground && vehicleState && {vehicleState}),
      vehicleStateRequestState: NetworkRequestState.STARTED,
    })),
    on(vehicleStateAsyncActions.success, (state, vehicleState) => ({
      vehicleState: keepIfEqual(state.vehicleState, vehicleState),
      vehicleStateRequestState: NetworkRequestState.SUCCESS,
    })),
    on(vehicleStateAsyncActions.failure, state => ({...state, vehicleStateRequestState: NetworkRequestState.ERROR})),
  ],
);

/** Holds the last error until it is dismissed, whatever succeeds meanwhile. */
export const vehicleStateForRepairErrorReducer = createReducer<{error?: Error}>({}, [
  on(vehicleStateAsyncActions.failure, (_, error) => ({error})),
  on(getVehicleStateForRepairDismissErrorAction, () => ({})),
]);
