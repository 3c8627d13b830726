import {combineReducers, type UnknownAction} from 'redux';

import {isLateResponseAction} from '../../helpers/lateResponseAction';
import {createReducer, createRequestHandlers, on} from '../../helpers/reducers';
import {initialRequestState, NetworkRequestState, type RequestSlice} from '../../helpers/requestState';
import {
  clearVehicleHelmetLockStateAction,
  lockUnlockVehicleCableDismissErrorAction,
  lockVehicleCableAsyncAction,
  lockVehicleHelmetAsyncAction,
  takePhotoAsyncAction,
  takePhotoDismissErrorAction,
  unlockVehicleCableAsyncAction,
  unlockVehicleHelmetAsyncAction,
} from './actions';

interface HelmetLockSlice {
  unlockNetworkState: NetworkRequestState;
  lockNetworkState: NetworkRequestState;
  lockCode?: string;
  error?: Error;
}

const initialHelmetLockState: HelmetLockSlice = {
  unlockNetworkState: NetworkRequestState.NOT_REQUESTED,
  lockNetworkState: NetworkRequestState.NOT_REQUESTED,
};

export const vehicleHelmetLockReducer = createReducer<HelmetLockSlice>(initialHelmetLockState, [
  on(unlockVehicleHelmetAsyncAction.request, state => ({...state, unlockNetworkState: NetworkRequestState.STARTED})),
  on(unlockVehicleHelmetAsyncAction.success, (state, {helmet_lock_code: lockCode}) => ({
    ...state,
    unlockNetworkState: NetworkRequestState.SUCCESS,
    lockCode,
  })),
  on(unlockVehicleHelmetAsyncAction.failure, (state, error) => ({
    ...state,
    unlockNetworkState: NetworkRequestState.ERROR,
    error,
  })),
  on(lockVehicleHelmetAsyncAction.request, state => ({...state, lockNetworkState: NetworkRequestState.STARTED})),
  on(lockVehicleHelmetAsyncAction.success, state => ({...state, lockNetworkState: NetworkRequestState.SUCCESS})),
  on(lockVehicleHelmetAsyncAction.failure, (state, error) => ({
    ...state,
    lockNetworkState: NetworkRequestState.ERROR,
    error,
  })),
  on(clearVehicleHelmetLockStateAction, () => initialHelmetLockState),
]);

interface CableLockRequestState {
  requestState: NetworkRequestState;
  requestError?: Error;
}

/** Keyed by vehicle UUID. */
type CableLockRequestsByVehicle = Partial<Record<string, CableLockRequestState>>;

function createCableLockReducer(asyncAction: typeof lockVehicleCableAsyncAction) {
  const reduce = createReducer<CableLockRequestsByVehicle>({}, [
    on(asyncAction.request, (state, {vehicle_uuid}) => ({
      ...state,
      [vehicle_uuid]: {requestState: NetworkRequestState.STARTED},
    })),
    on(asyncAction.success, (state, {vehicle_uuid}) => ({
      ...state,
      [vehicle_uuid]: {requestState: NetworkRequestState.SUCCESS},
    })),
    // Locking and unlocking share this action, so a failure sets both states.
    on(asyncAction.failure, (state, {vehicle_uuid, error}) => ({
      ...state,
      [vehicle_uuid]: {requestState: NetworkRequestState.ERROR, requestError: error},
    })),
    on(lockUnlockVehicleCableDismissErrorAction, (state, {vehicle_uuid}) => ({
      ...state,
      [vehicle_uuid]: {requestState: NetworkRequestState.NOT_REQUESTED},
    })),
  ]);
  return (state: CableLockRequestsByVehicle | undefined, action: UnknownAction) => {
    // If a global dialog already shows the error, don't also show it on the vehicle's card.
    const isShownElsewhere =
      asyncAction.failure.match(action) && isLateResponseAction(action) && action.late.isShownElsewhere;
    return reduce(state, isShownElsewhere ? lockUnlockVehicleCableDismissErrorAction(action.payload) : action);
  };
}

export const vehicleCableLockUnlockReducer = combineReducers({
  lockCable: createCableLockReducer(lockVehicleCableAsyncAction),
  unlockCable: createCableLockReducer(unlockVehicleCableAsyncAction),
});

export const vehicleTakePhotoReducer = createReducer<RequestSlice>(initialRequestState, [
  // Don't store the photo, because it's passed directly to the media viewer.
  ...createRequestHandlers(takePhotoAsyncAction, {ignoreResponse: true}),
  on(takePhotoDismissErrorAction, () => initialRequestState),
]);
