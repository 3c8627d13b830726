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
  /** The vehicle whose collect can still be undone. */
  lastSuccessfulCollectionUuid?: string;
  /** The vehicle of the collect that runs or has failed. */
  attemptedCollectionUuid?: string;
  /** A collect or a deploy waits for the answer that decides it. */
  isVehicleActionPending?: boolean;
  /** The selected vehicle has not been identified on the spot yet. */
  shouldScanBeforeCollect: boolean;
  /** Of the last failed collect. */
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
  // An older refusal that no map has told yet would now stand beside the success.
  on(
    collectVehicleAsyncAction.success,
    ({attemptedCollectionUuid: _uuid, collectionError: _error, ...state}, uuid) => ({
      ...state,
      collectionRequestState: NetworkRequestState.SUCCESS,
      lastSuccessfulCollectionUuid: uuid,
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
