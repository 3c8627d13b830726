import {combineReducers} from 'redux';

import type {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {createReducer, namedRequestHandlers, on} from '../helpers/reducers';
import {initialRequestState, NetworkRequestState} from '../helpers/requestState';
import {
  clearReportIssuesStateAction,
  loadVehicleIssuesToReportAsyncAction,
  reportIssuesAsyncActions,
  setIssueReportsAction,
  setVehicleToReportIssuesAction,
} from './actions';

interface ReportSlice {
  vehicle_uuid?: string;
  vehicle_issues?: VehicleIssueSelection[];
  requestState: NetworkRequestState;
  requestError?: Error;
}

/** After a failure was told, a collect that had been done all the same changes no screen. */
const ifAwaited =
  <Payload extends {vehicle_uuid: string}>(change: (state: ReportSlice, payload: Payload) => ReportSlice) =>
  (state: ReportSlice, payload: Payload) =>
    state.requestState === NetworkRequestState.STARTED && payload.vehicle_uuid === state.vehicle_uuid
      ? change(state, payload)
      : state;

const reportReducer = createReducer<ReportSlice>(initialRequestState, [
  on(setVehicleToReportIssuesAction, () => initialRequestState),
  on(clearReportIssuesStateAction, () => initialRequestState),
  on(setIssueReportsAction, (_, picks) => ({...initialRequestState, ...picks})),
  on(reportIssuesAsyncActions.request, ({requestError: _, ...state}) => ({
    ...state,
    requestState: NetworkRequestState.STARTED,
  })),
  on(
    reportIssuesAsyncActions.success,
    ifAwaited(state => ({...state, requestState: NetworkRequestState.SUCCESS})),
  ),
  on(
    reportIssuesAsyncActions.failure,
    ifAwaited((state, {error}) => ({...state, requestState: NetworkRequestState.ERROR, requestError: error})),
  ),
]);

interface IssuesToReportSlice {
  issues?: VehicleIssueToReport[];
  requestPayload?: {vehicle_uuid: string; report_context: IssueReportContext};
  requestState: NetworkRequestState;
  requestError?: Error;
}

const initialIssuesToReport: IssuesToReportSlice = initialRequestState;

const issuesToReportReducer = createReducer(initialIssuesToReport, [
  ...namedRequestHandlers(initialIssuesToReport, loadVehicleIssuesToReportAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(loadVehicleIssuesToReportAsyncAction.request, (state, requestPayload) => ({...state, requestPayload})),
  on(loadVehicleIssuesToReportAsyncAction.success, (state, {issues}) => ({...state, issues})),
]);

export const reportIssuesReducer = combineReducers({report: reportReducer, issuesToReport: issuesToReportReducer});
