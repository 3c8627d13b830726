import type {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {createAction, createAsyncAction} from '../helpers/actions';

interface VehicleUuidPayload {
  vehicle_uuid: string;
}

/** Starts the flow in which the worker reports issues and can also collect the vehicle. */
export const startReportIssuesAction = createAction<{vehicleUuid: string}>('@collection/START_REPORT_ISSUES');
export const setVehicleToReportIssuesAction = createAction<VehicleUuidPayload>(
  '@reportIssues/SET_VEHICLE_TO_REPORT_ISSUES',
);
export const setIssueReportsAction = createAction<VehicleUuidPayload & {vehicle_issues: VehicleIssueSelection[]}>(
  '@reportIssues/SET_ISSUE_REPORTS',
);
export const confirmIssuesReportAction = createAction<VehicleUuidPayload & {to_collect: boolean}>(
  '@reportIssues/CONFIRM_ISSUES_REPORTS',
);
export const clearReportIssuesStateAction = createAction('@reportIssues/CLEAR_REPORT_ISSUES_STATE');

export const reportIssuesAsyncActions = createAsyncAction<
  VehicleUuidPayload & {to_collect: boolean; vehicle_issues: VehicleIssueSelection[]},
  VehicleUuidPayload,
  VehicleUuidPayload & {error: Error}
>(
  {
    request: '@reportIssues/REPORT_ISSUES_START',
    success: '@reportIssues/REPORT_ISSUES_SUCCESS',
    failure: '@reportIssues/REPORT_ISSUE_FAILURE',
  },
  {
    // Selecting other issues or another vehicle starts a new report, so reset the state of the previous one.
    resetOn: [setVehicleToReportIssuesAction, setIssueReportsAction, clearReportIssuesStateAction],
    failureTitle: $tk.views.VehicleCard.missingBatteryConfirmTitle,
  },
);

export const resetLoadVehicleIssuesToReportStateAction = createAction('@reportIssues/RESET_VEHICLE_ISSUES_TO_REPORT');
export const loadVehicleIssuesToReportAsyncAction = createAsyncAction<
  VehicleUuidPayload & {report_context: IssueReportContext},
  {issues: VehicleIssueToReport[]}
>('@reportIssues/LOAD_VEHICLE_ISSUES_TO_REPORT_REQUEST', {resetOn: [resetLoadVehicleIssuesToReportStateAction]});
