import {combineReducers} from 'redux';

import {keepStatePerVehicle} from '../../helpers/focusedVehicle';
import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {
  dismissChangeVehicleLockStateErrorAction,
  lockAfterTestAsyncActions,
  unlockForTestAsyncActions,
} from './actions';

/** Time until which each vehicle is unlocked for a test, as a Unix timestamp in seconds. Keyed by vehicle UUID. */
type UnlockedUntilByVehicle = Record<string, number | undefined>;

interface VehicleLockRequestsSlice {
  unlockForTestState: NetworkRequestState;
  lockAfterTestRequestState: NetworkRequestState;
  /** Kept until the worker dismisses it, even if a later request succeeds. */
  error?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

const withUnlockedUntil = (vehicles: UnlockedUntilByVehicle, uuid: string, until?: number) =>
  vehicles[uuid] === until ? vehicles : {...vehicles, [uuid]: until};

const unlockedVehiclesReducer = createReducer<UnlockedUntilByVehicle>({}, [
  on(unlockForTestAsyncActions.success, (vehicles, {vehicle_uuid, unlockedUntil}) =>
    withUnlockedUntil(vehicles, vehicle_uuid, unlockedUntil),
  ),
  on(lockAfterTestAsyncActions.success, (vehicles, {vehicle_uuid}) => withUnlockedUntil(vehicles, vehicle_uuid)),
  on(getVehicleDetailsAsyncAction.success, (vehicles, {details}) =>
    details.uuid ? withUnlockedUntil(vehicles, details.uuid, details.unlocked_for_test_until ?? undefined) : vehicles,
  ),
]);

const lockRequestsReducer = createReducer<VehicleLockRequestsSlice>(
  {unlockForTestState: NOT_REQUESTED, lockAfterTestRequestState: NOT_REQUESTED},
  [
    on(unlockForTestAsyncActions.request, state => ({...state, unlockForTestState: STARTED})),
    on(unlockForTestAsyncActions.success, state => ({...state, unlockForTestState: SUCCESS})),
    on(unlockForTestAsyncActions.failure, (state, error) => ({...state, unlockForTestState: ERROR, error})),
    on(lockAfterTestAsyncActions.request, state => ({...state, lockAfterTestRequestState: STARTED})),
    on(lockAfterTestAsyncActions.success, state => ({...state, lockAfterTestRequestState: SUCCESS})),
    on(lockAfterTestAsyncActions.failure, (state, error) => ({...state, lockAfterTestRequestState: ERROR, error})),
    on(dismissChangeVehicleLockStateErrorAction, ({error: _, ...state}) => state),
  ],
);

export const changeVehicleLockStateReducer = combineReducers({
  unlockedVehiclesMap: unlockedVehiclesReducer,
  requests: keepStatePerVehicle(lockRequestsReducer),
});
