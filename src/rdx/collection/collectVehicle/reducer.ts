import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  awaitVehicleStateAction,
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
  /** The vehicle whose undoing runs or has failed. */
  undoneCollectionUuid?: string;
  /** The vehicle of the collect that runs or has failed. */
  attemptedCollectionUuid?: string;
  /** A collect waits for what the workshop knows about the vehicle. */
  isVehicleStateAwaited?: boolean;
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

/** Unless another vehicle was collected since, the one whose undoing failed can be undone again. */
const offerUndo = ({lastSuccessfulCollectionUuid}: Partial<CollectVehicleSlice>, undoneUuid?: string) =>
  undoneUuid ? {lastSuccessfulCollectionUuid: lastSuccessfulCollectionUuid ?? undoneUuid} : undefined;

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
  on(
    collectVehicleDismissErrorAction,
    ({collectionError: _error, attemptedCollectionUuid: _attempted, undoneCollectionUuid, ...state}) => ({
      ...state,
      // The banner may have gone behind the error.
      ...offerUndo(state, undoneCollectionUuid),
      collectionRequestState: NetworkRequestState.NOT_REQUESTED,
    }),
  ),
  on(dismissLastCollectionAction, state => {
    if (!state.lastSuccessfulCollectionUuid) return state;
    const {lastSuccessfulCollectionUuid: _, ...rest} = state;
    return rest;
  }),
  on(undoVehicleCollectionAsyncAction.request, (state, undoneCollectionUuid) => ({
    ...state,
    undoneCollectionUuid,
    undoCollectionRequestState: NetworkRequestState.STARTED,
  })),
  on(undoVehicleCollectionAsyncAction.success, ({undoneCollectionUuid: _, ...state}) => ({
    ...state,
    undoCollectionRequestState: NetworkRequestState.SUCCESS,
  })),
  on(undoVehicleCollectionAsyncAction.failure, (state, collectionError) => ({
    ...state,
    ...offerUndo(state, state.undoneCollectionUuid),
    undoCollectionRequestState: NetworkRequestState.ERROR,
    collectionError,
  })),
  on(awaitVehicleStateAction, (state, isVehicleStateAwaited) => ({...state, isVehicleStateAwaited})),
  on(shouldScanBeforeCollectAction, (state, shouldScanBeforeCollect) =>
    state.shouldScanBeforeCollect === shouldScanBeforeCollect ? state : {...state, shouldScanBeforeCollect},
  ),
]);
