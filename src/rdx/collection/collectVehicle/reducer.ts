import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  collectVehicleAsyncAction,
  collectVehicleDismissErrorAction,
  dismissLastCollectionAction,
  setIsVehicleActionPendingAction,
  shouldScanBeforeCollectAction,
} from './actions';

interface CollectVehicleSlice {
  collectionRequestState: NetworkRequestState;
  /** Vehicle whose collection can still be undone. */
  lastSuccessfulCollectionUuid?: string;
  /** Unix timestamp in milliseconds. */
  lastSuccessfulCollectionAt?: number;
  /** Vehicle whose collect request is pending or has failed. */
  attemptedCollectionUuid?: string;
  /** True while a collect or deploy action is loading the data that decides whether it can proceed. */
  isVehicleActionPending?: boolean;
  /** True until the worker has scanned the selected vehicle or entered its code. */
  shouldScanBeforeCollect: boolean;
  collectionError?: Error;
}

const initialState: CollectVehicleSlice = {
  collectionRequestState: NetworkRequestState.NOT_REQUESTED,
  shouldScanBeforeCollect: true,
};

export const collectVehicleReducer = createReducer(initialState, [
  on(collectVehicleAsyncAction.request, ({lastSuccessfulCollectionUuid: _, ...state}, uuid) => ({
    ...state,
    attemptedCollectionUuid: uuid,
    collectionRequestState: NetworkRequestState.STARTED,
  })),
  // Also clear the error from an earlier attempt. If no map screen has shown that error yet, it would otherwise appear
  // next to the success message.
  on(
    collectVehicleAsyncAction.success,
    ({attemptedCollectionUuid: _uuid, collectionError: _error, ...state}, uuid) => ({
      ...state,
      collectionRequestState: NetworkRequestState.SUCCESS,
      lastSuccessfulCollectionUuid: uuid,
      lastSuccessfulCollectionAt: Date.now(),
    }),
  ),
  on(collectVehicleAsyncAction.failure, (state, collectionError) => ({
    ...state,
    collectionRequestState: NetworkRequestState.ERROR,
    collectionError,
  })),
  on(collectVehicleDismissErrorAction, ({collectionError: _error, attemptedCollectionUuid: _attempted, ...state}) => ({
    ...state,
    collectionRequestState: NetworkRequestState.NOT_REQUESTED,
  })),
  on(dismissLastCollectionAction, state => {
    if (!state.lastSuccessfulCollectionUuid) return state;
    const {lastSuccessfulCollectionUuid: _, ...rest} = state;
    return rest;
  }),
  on(setIsVehicleActionPendingAction, (state, isVehicleActionPending) => ({...state, isVehicleActionPending})),
  on(shouldScanBeforeCollectAction, (state, shouldScanBeforeCollect) =>
    state.shouldScanBeforeCollect === shouldScanBeforeCollect ? state : {...state, shouldScanBeforeCollect},
  ),
]);
