import {combineReducers} from 'redux';

import type {ActionCreator, AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestReducer, namedRequestHandlers, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  beingServicedAsyncActions,
  beingServicedDismissErrorAction,
  beingServicedReset,
  dismissToCollectedV2ErrorAction,
  pauseRepairAction,
  putToChargeAsyncActions,
  removeVehicleIssueReportAsyncAction,
  resolveVehicleIssueReportAsyncAction,
  sendToWaitingForServiceAsyncAction,
  sendToWaitingForServiceDismissErrorAction,
  sendToWaitingForServiceResetAction,
  toCollectedV2AsyncAction,
} from './actions';

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

const initialBeingServiced: {beingServicedRequestState: NetworkRequestState} = {
  beingServicedRequestState: NOT_REQUESTED,
};

export const beingServicedStateReducer = createReducer(
  initialBeingServiced,
  namedRequestHandlers(initialBeingServiced, beingServicedAsyncActions, {
    requestState: 'beingServicedRequestState',
    dismissOn: beingServicedReset,
  }),
);

const initialWaitingForService: {sendToWaitingForToServiceState: NetworkRequestState} = {
  sendToWaitingForToServiceState: NOT_REQUESTED,
};

export const sendToWaitingForServiceReducer = createReducer(
  initialWaitingForService,
  namedRequestHandlers(initialWaitingForService, sendToWaitingForServiceAsyncAction, {
    requestState: 'sendToWaitingForToServiceState',
    dismissOn: sendToWaitingForServiceResetAction,
  }),
);

interface RequestErrorSlice {
  error?: Error;
  networkRequestState: NetworkRequestState;
}

/** Follows a request beside its own slice, and keeps its error until that is dismissed. */
function createRequestErrorReducer(
  {request, success, failure}: AsyncActionCreators<{vehicleUuid: string}, string>,
  reset: ActionCreator<void>,
  dismissError: ActionCreator<void>,
) {
  const initialState: RequestErrorSlice = {networkRequestState: NOT_REQUESTED};
  return createReducer(initialState, [
    on(request, state => ({...state, networkRequestState: STARTED})),
    on(success, state => ({...state, networkRequestState: SUCCESS})),
    on(failure, (_, error) => ({error, networkRequestState: ERROR})),
    on(reset, () => initialState),
    on(dismissError, ({networkRequestState}) => ({networkRequestState})),
  ]);
}

export const beingServicedRequestErrorReducer = createRequestErrorReducer(
  beingServicedAsyncActions,
  beingServicedReset,
  beingServicedDismissErrorAction,
);
export const sendToWaitingForServiceErrorReducer = createRequestErrorReducer(
  sendToWaitingForServiceAsyncAction,
  sendToWaitingForServiceResetAction,
  sendToWaitingForServiceDismissErrorAction,
);

interface ToCollectedSlice {
  toCollectedV2RequestState: NetworkRequestState;
  toCollectedV2Error?: Error;
}

const initialToCollected: ToCollectedSlice = {toCollectedV2RequestState: NOT_REQUESTED};

export const toCollectedReducer = createReducer(initialToCollected, [
  ...namedRequestHandlers(initialToCollected, toCollectedV2AsyncAction, {
    requestState: 'toCollectedV2RequestState',
    error: 'toCollectedV2Error',
  }),
  on(dismissToCollectedV2ErrorAction, ({toCollectedV2RequestState}) => ({toCollectedV2RequestState})),
]);

interface PauseRepairSlice {
  pauseRepairRequestState: NetworkRequestState;
  pauseRepairError: Error | null;
}

const initialPauseRepair: PauseRepairSlice = {pauseRepairRequestState: NOT_REQUESTED, pauseRepairError: null};

export const pauseRepairReducer = createReducer(
  initialPauseRepair,
  namedRequestHandlers(initialPauseRepair, pauseRepairAction, {
    requestState: 'pauseRepairRequestState',
    error: 'pauseRepairError',
  }),
);

export const vehicleIssueActionsReducer = combineReducers({
  remove: createRequestReducer(removeVehicleIssueReportAsyncAction, {keepPayload: true}),
  resolve: createRequestReducer(resolveVehicleIssueReportAsyncAction, {keepPayload: true}),
});

export const putToChargeReducer = createRequestReducer(putToChargeAsyncActions, {keepPayload: true});
