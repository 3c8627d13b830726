import {combineReducers} from 'redux';

import type {ActionCreator, AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestFieldHandlers, createRequestReducer, on} from '../../helpers/reducers';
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

const initialBeingServicedState: {beingServicedRequestState: NetworkRequestState} = {
  beingServicedRequestState: NOT_REQUESTED,
};

export const beingServicedStateReducer = createReducer(
  initialBeingServicedState,
  createRequestFieldHandlers(initialBeingServicedState, beingServicedAsyncActions, {
    requestState: 'beingServicedRequestState',
    dismissErrorOn: beingServicedReset,
  }),
);

const initialWaitingForServiceState: {sendToWaitingForToServiceState: NetworkRequestState} = {
  sendToWaitingForToServiceState: NOT_REQUESTED,
};

export const sendToWaitingForServiceReducer = createReducer(
  initialWaitingForServiceState,
  createRequestFieldHandlers(initialWaitingForServiceState, sendToWaitingForServiceAsyncAction, {
    requestState: 'sendToWaitingForToServiceState',
    dismissErrorOn: sendToWaitingForServiceResetAction,
  }),
);

interface RequestErrorSlice {
  error?: Error;
  networkRequestState: NetworkRequestState;
}

/** Tracks a request separately from its main slice, so that its error stays until the worker dismisses it. */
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

const initialToCollectedState: ToCollectedSlice = {toCollectedV2RequestState: NOT_REQUESTED};

export const toCollectedReducer = createReducer(initialToCollectedState, [
  ...createRequestFieldHandlers(initialToCollectedState, toCollectedV2AsyncAction, {
    requestState: 'toCollectedV2RequestState',
    error: 'toCollectedV2Error',
  }),
  on(dismissToCollectedV2ErrorAction, ({toCollectedV2RequestState}) => ({toCollectedV2RequestState})),
]);

interface PauseRepairSlice {
  pauseRepairRequestState: NetworkRequestState;
  pauseRepairError: Error | null;
}

const initialPauseRepairState: PauseRepairSlice = {pauseRepairRequestState: NOT_REQUESTED, pauseRepairError: null};

export const pauseRepairReducer = createReducer(
  initialPauseRepairState,
  createRequestFieldHandlers(initialPauseRepairState, pauseRepairAction, {
    requestState: 'pauseRepairRequestState',
    error: 'pauseRepairError',
  }),
);

export const vehicleIssueActionsReducer = combineReducers({
  remove: createRequestReducer(removeVehicleIssueReportAsyncAction, {keepPayload: true}),
  resolve: createRequestReducer(resolveVehicleIssueReportAsyncAction, {keepPayload: true}),
});

export const putToChargeReducer = createRequestReducer(putToChargeAsyncActions, {keepPayload: true});
