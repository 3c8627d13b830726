import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  type LockFailure,
  lockUnlockVehicleDismissErrorAction,
  lockVehicleAsyncAction,
  lockVehicleStartAction,
  lockVehicleSuccessAction,
  unlockVehicleStartAction,
  unlockVehicleSuccessAction,
} from './actions';

interface VehicleLockSlice {
  lockNetworkState: NetworkRequestState;
  unlockNetworkState: NetworkRequestState;
  /** Kept until the worker dismisses it, even if a later request succeeds. */
  error?: LockFailure;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

export const vehicleLockReducer = createReducer<VehicleLockSlice>(
  {lockNetworkState: NOT_REQUESTED, unlockNetworkState: NOT_REQUESTED},
  [
    on(lockVehicleStartAction, state => ({...state, lockNetworkState: STARTED})),
    on(lockVehicleSuccessAction, state => ({...state, lockNetworkState: SUCCESS})),
    on(unlockVehicleStartAction, state => ({...state, unlockNetworkState: STARTED})),
    on(unlockVehicleSuccessAction, state => ({...state, unlockNetworkState: SUCCESS})),
    // Locking and unlocking share this action, so a failure sets both states.
    on(lockVehicleAsyncAction.failure, (_, error) => ({lockNetworkState: ERROR, unlockNetworkState: ERROR, error})),
    on(lockUnlockVehicleDismissErrorAction, ({error: _, ...state}) => state),
  ],
);
