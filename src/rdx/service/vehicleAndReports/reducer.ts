import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import {createReducer, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {replaceQrPlate} from '../replaceQrPlate/actions';
import {
  getVehicleStateForRepairDismissErrorAction,
  issueChangeActions,
  vehicleStateAsyncActions,
  vehicleStateForRepairAsyncActions,
  vehicleStateForRepairResetStateAction,
} from './actions';

interface VehicleAndReportsSlice {
  vehicleState?: VehicleAndReportsState;
  isOutdated?: boolean;
  vehicleStateRequestState: NetworkRequestState;
}

const initialState: VehicleAndReportsSlice = {vehicleStateRequestState: NetworkRequestState.NOT_REQUESTED};
const vehicleStateSuccessActions = [vehicleStateForRepairAsyncActions.success, vehicleStateAsyncActions.success];
const vehicleStateFailureActions = [vehicleStateForRepairAsyncActions.failure, vehicleStateAsyncActions.failure];

export const vehicleStateForRepairReducer = createReducer(initialState, [
  on(vehicleStateForRepairAsyncActions.request, () => ({vehicleStateRequestState: NetworkRequestState.STARTED})),
  on(vehicleStateAsyncActions.request, ({vehicleState, ...before}, {inBackground, isOutdated = before.isOutdated}) => ({
    ...(inBackground && vehicleState && {vehicleState, isOutdated}),
    vehicleStateRequestState: NetworkRequestState.STARTED,
  })),
  on(vehicleStateSuccessActions, (state, vehicleState) => ({
    vehicleState: keepPreviousIfEqual(state.vehicleState, vehicleState),
    vehicleStateRequestState: NetworkRequestState.SUCCESS,
  })),
  on(vehicleStateFailureActions, state => ({...state, vehicleStateRequestState: NetworkRequestState.ERROR})),
  on(
    issueChangeActions.map(({request}) => request),
    state => ({
      ...state,
      isOutdated: true,
      // Otherwise, the error of an earlier reload would now be shown.
      vehicleStateRequestState:
        state.vehicleStateRequestState === NetworkRequestState.ERROR
          ? NetworkRequestState.NOT_REQUESTED
          : state.vehicleStateRequestState,
    }),
  ),
  on(vehicleStateForRepairResetStateAction, () => initialState),
  on(replaceQrPlate.success, (state, {uuid, replacedUuid}) =>
    state.vehicleState?.vehicle.uuid === replacedUuid && state.vehicleState
      ? {...state, vehicleState: {...state.vehicleState, vehicle: {...state.vehicleState.vehicle, uuid}}}
      : state,
  ),
]);

/** Keeps the last error until the worker dismisses it, even if a later request succeeds. */
export const vehicleStateForRepairErrorReducer = createReducer<{error?: Error}>({}, [
  on(vehicleStateFailureActions, (_, error) => ({error})),
  on(getVehicleStateForRepairDismissErrorAction, () => ({})),
]);
