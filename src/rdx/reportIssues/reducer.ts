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
  to_collect?: boolean;
  requestState: NetworkRequestState;
  requestError?: Error;
}

/** The vehicle's card reports as well; that must not move the report under way. */
const ifOwn =
  <Payload extends {vehicle_uuid: string}>(change: (state: ReportSlice, payload: Payload) => ReportSlice) =>
  (state: ReportSlice, payload: Payload) =>
    payload.vehicle_uuid === state.vehicle_uuid ? change(state, payload) : state;

const ifAwaited = <Payload extends {vehicle_uuid: string}>(
  change: (state: ReportSlice, payload: Payload) => ReportSlice,
) =>
  ifOwn<Payload>((state, payload) =>
    state.requestState === NetworkRequestState.STARTED ? change(state, payload) : state,
  );

const reportReducer = createReducer<ReportSlice>(initialRequestState, [
  on(setVehicleToReportIssuesAction, (state, {vehicle_uuid}) =>
    vehicle_uuid === state.vehicle_uuid ? state : {...initialRequestState, vehicle_uuid},
  ),
  on(
    setIssueReportsAction,
    // New picks begin a new report: what an earlier one has come to would end it unsent.
    ifOwn((_, {vehicle_uuid, vehicle_issues}) => ({...initialRequestState, vehicle_uuid, vehicle_issues})),
  ),
  on(
    reportIssuesAsyncActions.request,
    ifOwn((state, {vehicle_uuid, vehicle_issues, to_collect}) =>
      // What was picked goes out as it stands here; anything else comes from the card.
      vehicle_issues === state.vehicle_issues
        ? {vehicle_uuid, vehicle_issues, to_collect, requestState: NetworkRequestState.STARTED}
        : state,
    ),
  ),
  on(
    reportIssuesAsyncActions.success,
    ifAwaited(state => ({...state, requestState: NetworkRequestState.SUCCESS})),
  ),
  on(
    reportIssuesAsyncActions.failure,
    ifAwaited((state, {error}) => ({...state, requestState: NetworkRequestState.ERROR, requestError: error})),
  ),
  on(clearReportIssuesStateAction, () => initialRequestState),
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
