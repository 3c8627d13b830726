import {combineReducers} from 'redux';

import type {ActionCreator, AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  beingServicedAsyncActions,
  beingServicedDismissErrorAction,
  beingServicedReset,
  dismissPauseRepairStateAction,
  dismissToCollectedV2ErrorAction,
  pauseRepairAction,
  putToChargeAsyncActions,
  removeVehicleIssueReportAsyncAction,
  resolveVehicleIssueReportAsyncAction,
  sendToWaitingForServiceAsyncAction,
  sendToWaitingForServiceDismissErrorAction,
  sendToWaitingForServiceResetAction,
  toCollectedResetAction,
  toCollectedV2AsyncAction,
} from './actions';

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

export const beingServicedStateReducer = createReducer<{beingServicedRequestState: NetworkRequestState}>(
  {beingServicedRequestState: NOT_REQUESTED},
  [
    on(beingServicedAsyncActions.request, () => ({beingServicedRequestState: STARTED})),
    on(beingServicedAsyncActions.success, () => ({beingServicedRequestState: SUCCESS})),
    on(beingServicedAsyncActions.failure, () => ({beingServicedRequestState: ERROR})),
    on(beingServicedReset, () => ({beingServicedRequestState: NOT_REQUESTED})),
  ],
);

export const sendToWaitingForServiceReducer = createReducer<{sendToWaitingForToServiceState: NetworkRequestState}>(
  {sendToWaitingForToServiceState: NOT_REQUESTED},
  [
    on(sendToWaitingForServiceAsyncAction.request, () => ({sendToWaitingForToServiceState: STARTED})),
    on(sendToWaitingForServiceAsyncAction.success, () => ({sendToWaitingForToServiceState: SUCCESS})),
    on(sendToWaitingForServiceAsyncAction.failure, () => ({sendToWaitingForToServiceState: ERROR})),
    on(sendToWaitingForServiceResetAction, () => ({sendToWaitingForToServiceState: NOT_REQUESTED})),
  ],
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

export const toCollectedReducer = createReducer<ToCollectedSlice>({toCollectedV2RequestState: NOT_REQUESTED}, [
  on(toCollectedV2AsyncAction.request, () => ({toCollectedV2RequestState: STARTED})),
  on(toCollectedV2AsyncAction.success, () => ({toCollectedV2RequestState: SUCCESS})),
  on(toCollectedV2AsyncAction.failure, (_, toCollectedV2Error) => ({
    toCollectedV2RequestState: ERROR,
    toCollectedV2Error,
  })),
  on(dismissToCollectedV2ErrorAction, ({toCollectedV2RequestState}) => ({toCollectedV2RequestState})),
  on(toCollectedResetAction, () => ({toCollectedV2RequestState: NOT_REQUESTED})),
]);

interface PauseRepairSlice {
  pauseRepairRequestState: NetworkRequestState;
  pauseRepairError: Error | null;
}

export const pauseRepairReducer = createReducer<PauseRepairSlice>(
  {pauseRepairRequestState: NOT_REQUESTED, pauseRepairError: null},
  [
    on(pauseRepairAction.request, () => ({pauseRepairRequestState: STARTED, pauseRepairError: null})),
    on(pauseRepairAction.success, () => ({pauseRepairRequestState: SUCCESS, pauseRepairError: null})),
    on(pauseRepairAction.failure, (_, pauseRepairError) => ({pauseRepairRequestState: ERROR, pauseRepairError})),
    on(dismissPauseRepairStateAction, () => ({pauseRepairRequestState: NOT_REQUESTED, pauseRepairError: null})),
  ],
);

export const vehicleIssueActionsReducer = combineReducers({
  remove: createRequestReducer(removeVehicleIssueReportAsyncAction, {keepPayload: true}),
  resolve: createRequestReducer(resolveVehicleIssueReportAsyncAction, {keepPayload: true}),
});

export const putToChargeReducer = createRequestReducer(putToChargeAsyncActions, {keepPayload: true});
