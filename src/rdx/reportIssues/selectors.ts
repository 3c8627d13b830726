import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const selectReport = (state: RootState) => state.reportIssues.report;
const selectIssuesToReport = (state: RootState) => state.reportIssues.issuesToReport;

const noIssues: VehicleIssueSelection[] = [];

/** What the worker has picked for that vehicle. */
export function selectVehicleIssues(state: RootState, uuid: string): VehicleIssueSelection[] {
  const {vehicle_uuid, vehicle_issues} = selectReport(state);
  return (vehicle_uuid === uuid && vehicle_issues) || noIssues;
}

export const selectIsVehicleIssuesReportInProgress = (state: RootState) =>
  selectReport(state).requestState === NetworkRequestState.STARTED;
export const selectIsVehicleIssuesReportSucceed = (state: RootState) =>
  selectReport(state).requestState === NetworkRequestState.SUCCESS;
export const selectVehicleIssuesReportError = (state: RootState) => selectReport(state).requestError;

export const selectVehicleIssuesToReportList = (state: RootState) => selectIssuesToReport(state).issues;
export const selectIsVehicleIssuesToReportLoading = (state: RootState) =>
  selectIssuesToReport(state).requestState === NetworkRequestState.STARTED;
export const selectIsVehicleIssuesToReportLoaded = (state: RootState) =>
  selectIssuesToReport(state).requestState === NetworkRequestState.SUCCESS;
export const selectVehicleIssuesToReportLoadError = (state: RootState) => selectIssuesToReport(state).requestError;
