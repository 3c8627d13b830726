import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  collectVehicleAsyncAction,
  collectVehicleDismissErrorAction,
  dismissLastCollectionAction,
  shouldScanBeforeCollectAction,
  undoVehicleCollectionAsyncAction,
} from './actions';

interface CollectVehicleSlice {
  collectionRequestState: NetworkRequestState;
  undoCollectionRequestState: NetworkRequestState;
  /** The vehicle whose collect can still be undone. */
  lastSuccessfulCollectionUuid?: string;
  /** The vehicle of the collect that runs or has failed. */
  attemptedCollectionUuid?: string;
  /** The selected vehicle has not been identified on the spot yet. */
  shouldScanBeforeCollect: boolean;
  /** Of the last failed collect or undo. */
  collectionError?: Error;
}

const initialState: CollectVehicleSlice = {
  collectionRequestState: NetworkRequestState.NOT_REQUESTED,
  undoCollectionRequestState: NetworkRequestState.NOT_REQUESTED,
  shouldScanBeforeCollect: true,
};

export const collectVehicleReducer = createReducer(initialState, [
  on(collectVehicleAsyncAction.request, ({lastSuccessfulCollectionUuid: _, ...state}, uuid) => ({
    ...state,
    attemptedCollectionUuid: uuid,
    collectionRequestState: NetworkRequestState.STARTED,
  })),
  on(collectVehicleAsyncAction.success, ({attemptedCollectionUuid: _, ...state}, uuid) => ({
    ...state,
    collectionRequestState: NetworkRequestState.SUCCESS,
    lastSuccessfulCollectionUuid: uuid,
  })),
  on(collectVehicleAsyncAction.failure, (state, collectionError) => ({
    ...state,
    collectionRequestState: NetworkRequestState.ERROR,
    collectionError,
  })),
  on(collectVehicleDismissErrorAction, ({collectionError: _error, attemptedCollectionUuid: _uuid, ...state}) => ({
    ...state,
    collectionRequestState: NetworkRequestState.NOT_REQUESTED,
  })),
  on(dismissLastCollectionAction, state => {
    if (!state.lastSuccessfulCollectionUuid) return state;
    const {lastSuccessfulCollectionUuid: _, ...rest} = state;
    return rest;
  }),
  on(undoVehicleCollectionAsyncAction.request, state => ({
    ...state,
    undoCollectionRequestState: NetworkRequestState.STARTED,
  })),
  on(undoVehicleCollectionAsyncAction.success, state => ({
    ...state,
    undoCollectionRequestState: NetworkRequestState.SUCCESS,
  })),
  on(undoVehicleCollectionAsyncAction.failure, (state, collectionError) => ({
    ...state,
    undoCollectionRequestState: NetworkRequestState.ERROR,
    collectionError,
  })),
  on(shouldScanBeforeCollectAction, (state, shouldScanBeforeCollect) =>
    state.shouldScanBeforeCollect === shouldScanBeforeCollect ? state : {...state, shouldScanBeforeCollect},
  ),
]);
