import {NetworkRequestState} from '../../helpers/requestState';
import {getUserProfileId, isUserManagerOrMechanic} from '../../profile/selectors';
import {getFailedRequest} from '../../reportFiling/formRequest';
import type {RootState} from '../../rootState';
import {getReport} from './getReport';
import {type BatteryInventoryReport, type BatteryInventoryReportListItem, type ReportKey, ReportStatus} from './types';

type ReportKeyArguments = [reportId: ReportKey['reportId'], reportType: ReportKey['reportType']];

const selectList = (state: RootState) => state.batteryInventory.reports.list;
const selectDetails = (state: RootState) => state.batteryInventory.reports.reportDetails;

export const selectBatteryInventoryReports = (state: RootState) => selectList(state).data;
export const selectBatteryInventoryReportsPages = (state: RootState) => selectList(state).pages;
export const selectIsBatteryInventoryReportsUpToDate = (state: RootState) => selectList(state).isUpToDate;
export const selectBatteryInventoryReportsIsLoadMoreAvailable = (state: RootState) =>
  selectList(state).isLoadMoreAvailable;
export const selectIsBatteryInventoryReportsLoading = (state: RootState) =>
  selectList(state).requestState === NetworkRequestState.STARTED;
export const selectBatteryInventoryReportsLoadError = (state: RootState) => selectList(state).requestError;

export function selectBatteryInventoryReport(
  state: RootState,
  ...[reportId, reportType]: ReportKeyArguments
): BatteryInventoryReport | null {
  const item = selectList(state).data?.find(candidate => getReport(candidate, reportType)?.id === reportId);
  return item ? getReport(item, reportType) : null;
}

/** The details slice, when it is about the given report. */
function selectDetailsOf(state: RootState, ...[reportId, reportType]: ReportKeyArguments) {
  const details = selectDetails(state);
  return details.reportId === reportId && details.reportType === reportType ? details : null;
}

export const selectBatteryInventoryReportDetails = (state: RootState, ...key: ReportKeyArguments) =>
  selectDetailsOf(state, ...key)?.data ?? null;
export const selectBatteryInventoryReportDetailsLoadingById = (state: RootState, ...key: ReportKeyArguments) =>
  selectDetailsOf(state, ...key)?.requestState === NetworkRequestState.STARTED;
export const selectBatteryInventoryReportDetailsLoadErrorById = (state: RootState, ...key: ReportKeyArguments) =>
  selectDetailsOf(state, ...key)?.requestError ?? null;
export const selectBatteryInventoryReportDetailsError = (state: RootState) => selectDetails(state).requestError;

const isIn = (requestState: NetworkRequestState, slice: 'create' | 'edit' | 'confirm') => (state: RootState) =>
  state.batteryInventory.reports[slice].requestState === requestState;

export const selectIsBatteryInventoryReportCreating = isIn(NetworkRequestState.STARTED, 'create');
export const selectIsBatteryInventoryReportCreated = isIn(NetworkRequestState.SUCCESS, 'create');
export const selectBatteryInventoryReportCreateError = (state: RootState) =>
  state.batteryInventory.reports.create.requestError;

export const selectIsBatteryInventoryReportEditing = isIn(NetworkRequestState.STARTED, 'edit');
export const selectIsBatteryInventoryReportEdited = isIn(NetworkRequestState.SUCCESS, 'edit');
/** The worker has dismissed the error and is back at the form. */
export const selectHasBatteryInventoryReportEditFailed = (state: RootState) =>
  !!getFailedRequest(state.batteryInventory.reports.edit);
export const selectBatteryInventoryReportEditError = (state: RootState) =>
  state.batteryInventory.reports.edit.requestError;

export const selectIsBatteryInventoryReportConfirming = isIn(NetworkRequestState.STARTED, 'confirm');
export const selectIsBatteryInventoryReportConfirmed = isIn(NetworkRequestState.SUCCESS, 'confirm');
export const selectBatteryInventoryReportConfirmError = (state: RootState) =>
  state.batteryInventory.reports.confirm.requestError;

/** Nobody reviews a report of their own. */
const selectIsModerationAllowed = (state: RootState, report: BatteryInventoryReport | null) =>
  report?.status === ReportStatus.PENDING &&
  isUserManagerOrMechanic(state) &&
  report.initiator_id !== getUserProfileId(state);

export const selectIsPickupReportModerationAllowed = (state: RootState, item: BatteryInventoryReportListItem) =>
  selectIsModerationAllowed(state, item.pickup_report);
export const selectIsReturnReportModerationAllowed = (state: RootState, item: BatteryInventoryReportListItem) =>
  selectIsModerationAllowed(state, item.return_report);
