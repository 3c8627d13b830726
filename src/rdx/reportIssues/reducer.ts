import isEqual from 'fast-deep-equal';
import {combineReducers} from 'redux';

import type {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {createReducer, createRequestFieldHandlers, on} from '../helpers/reducers';
import {initialRequestState, NetworkRequestState} from '../helpers/requestState';
import {
  clearReportIssuesStateAction,
  loadVehicleIssuesToReportAsyncAction,
  reportIssuesAsyncActions,
  setIssueReportsAction,
  setVehicleToReportIssuesAction,
} from './actions';

interface IssueReportSlice {
  vehicle_uuid?: string;
  vehicle_issues?: VehicleIssueSelection[];
  requestState: NetworkRequestState;
  requestError?: Error;
}

/**
 * Wraps a handler so that it only handles the result of a pending report. Once a failure has been shown, a later
 * success is ignored, even if it turns out that the vehicle was collected.
 */
const handleIfReportPending =
  <Payload extends {vehicle_uuid: string}>(change: (state: IssueReportSlice, payload: Payload) => IssueReportSlice) =>
  (state: IssueReportSlice, payload: Payload) =>
    state.requestState === NetworkRequestState.STARTED && payload.vehicle_uuid === state.vehicle_uuid
      ? change(state, payload)
      : state;

const reportReducer = createReducer<IssueReportSlice>(initialRequestState, [
  on([setVehicleToReportIssuesAction, clearReportIssuesStateAction], () => initialRequestState),
  on(setIssueReportsAction, (_, picks) => ({...initialRequestState, ...picks})),
  on(reportIssuesAsyncActions.request, ({requestError: _, ...state}) => ({
    ...state,
    requestState: NetworkRequestState.STARTED,
  })),
  on(
    reportIssuesAsyncActions.success,
    handleIfReportPending(state => ({...state, requestState: NetworkRequestState.SUCCESS})),
  ),
  on(
    reportIssuesAsyncActions.failure,
    handleIfReportPending((state, {error}) => ({
      ...state,
      requestState: NetworkRequestState.ERROR,
      requestError: error,
    })),
  ),
]);

interface IssuesToReportSlice {
  /** Issues for the vehicle and context in `requestPayload`. */
  issues?: VehicleIssueToReport[];
  requestPayload?: {vehicle_uuid: string; report_context: IssueReportContext};
  requestState: NetworkRequestState;
  requestError?: Error;
}

const initialReportableIssuesState: IssuesToReportSlice = initialRequestState;

const issuesToReportReducer = createReducer(initialReportableIssuesState, [
  ...createRequestFieldHandlers(initialReportableIssuesState, loadVehicleIssuesToReportAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(loadVehicleIssuesToReportAsyncAction.request, (state, requestPayload) => ({
    ...state,
    requestPayload,
    issues: isEqual(state.requestPayload, requestPayload) ? state.issues : undefined,
  })),
  on(loadVehicleIssuesToReportAsyncAction.success, (state, {issues}) => ({...state, issues})),
]);

export const reportIssuesReducer = combineReducers({report: reportReducer, issuesToReport: issuesToReportReducer});
