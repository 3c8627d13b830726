import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const selectIssueReportSlice = (state: RootState) => state.reportIssues.report;
const selectIssuesToReportSlice = (state: RootState) => state.reportIssues.issuesToReport;

const noIssues: VehicleIssueSelection[] = [];

/** Returns the issues that the worker has selected for the vehicle. */
export function selectVehicleIssues(state: RootState, uuid: string): VehicleIssueSelection[] {
  const {vehicle_uuid, vehicle_issues} = selectIssueReportSlice(state);
  return (vehicle_uuid === uuid && vehicle_issues) || noIssues;
}

export const selectIsVehicleIssuesReportInProgress = (state: RootState) =>
  selectIssueReportSlice(state).requestState === NetworkRequestState.STARTED;
export const selectIsVehicleIssuesReportSucceed = (state: RootState) =>
  selectIssueReportSlice(state).requestState === NetworkRequestState.SUCCESS;
export const selectVehicleIssuesReportError = (state: RootState) => selectIssueReportSlice(state).requestError;

export const selectVehicleIssuesToReportList = (state: RootState) => selectIssuesToReportSlice(state).issues;
export const selectIsVehicleIssuesToReportLoading = (state: RootState) =>
  selectIssuesToReportSlice(state).requestState === NetworkRequestState.STARTED;
export const selectIsVehicleIssuesToReportLoaded = (state: RootState) =>
  selectIssuesToReportSlice(state).requestState === NetworkRequestState.SUCCESS;
export const selectVehicleIssuesToReportLoadError = (state: RootState) => selectIssuesToReportSlice(state).requestError;
