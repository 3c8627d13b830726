import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {
  dismissChangeVehicleLockStateErrorAction,
  lockAfterTestAsyncActions,
  unlockForTestAsyncActions,
} from './actions';

interface ChangeVehicleLockState {
  /** Unix seconds until which a vehicle is unlocked for a test, as last known, by its code. */
  unlockedVehiclesMap: Record<string, number | undefined>;
  unlockForTestState: NetworkRequestState;
  lockAfterTestRequestState: NetworkRequestState;
  /** Stays until it is dismissed. */
  error?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

function setUnlockedUntil(state: ChangeVehicleLockState, uuid: string, until?: number): ChangeVehicleLockState {
  if (state.unlockedVehiclesMap[uuid] === until) return state;
  return {...state, unlockedVehiclesMap: {...state.unlockedVehiclesMap, [uuid]: until}};
}

export const changeVehicleLockStateReducer = createReducer<ChangeVehicleLockState>(
  {unlockedVehiclesMap: {}, unlockForTestState: NOT_REQUESTED, lockAfterTestRequestState: NOT_REQUESTED},
  [
    on(unlockForTestAsyncActions.request, state => ({...state, unlockForTestState: STARTED})),
    on(unlockForTestAsyncActions.success, (state, {vehicle_uuid, unlockedUntil}) =>
      setUnlockedUntil({...state, unlockForTestState: SUCCESS}, vehicle_uuid, unlockedUntil),
    ),
    on(unlockForTestAsyncActions.failure, (state, error) => ({...state, unlockForTestState: ERROR, error})),
    on(lockAfterTestAsyncActions.request, state => ({...state, lockAfterTestRequestState: STARTED})),
    on(lockAfterTestAsyncActions.success, (state, {vehicle_uuid}) =>
      setUnlockedUntil({...state, lockAfterTestRequestState: SUCCESS}, vehicle_uuid),
    ),
    on(lockAfterTestAsyncActions.failure, (state, error) => ({...state, lockAfterTestRequestState: ERROR, error})),
    on(getVehicleDetailsAsyncAction.success, (state, {details}) =>
      details.uuid ? setUnlockedUntil(state, details.uuid, details.unlocked_for_test_until ?? undefined) : state,
    ),
    on(dismissChangeVehicleLockStateErrorAction, ({error: _, ...state}) => state),
  ],
);
