import {NetworkRequestState} from '../../helpers/requestState';
import {getUserProfileId, isUserManagerOrMechanic} from '../../profile/selectors';
import {getFailedRequestPayload} from '../../reportFiling/formRequest';
import type {RootState} from '../../rootState';
import {getReportOfType} from './getReportOfType';
import {type BatteryInventoryReport, type BatteryInventoryReportListItem, ReportStatus, type ReportType} from './types';

const selectReportListSlice = (state: RootState) => state.batteryInventory.reports.list;
const selectReportDetailsSlice = (state: RootState) => state.batteryInventory.reports.reportDetails;

export const selectBatteryInventoryReports = (state: RootState) => selectReportListSlice(state).data;
export const selectBatteryInventoryReportsPages = (state: RootState) => selectReportListSlice(state).pages;
export const selectAreBatteryInventoryReportsUpToDate = (state: RootState) => selectReportListSlice(state).isUpToDate;
export const selectBatteryInventoryReportsIsLoadMoreAvailable = (state: RootState) =>
  selectReportListSlice(state).isLoadMoreAvailable;
export const selectIsBatteryInventoryReportsLoading = (state: RootState) =>
  selectReportListSlice(state).requestState === NetworkRequestState.STARTED;
export const selectBatteryInventoryReportsLoadError = (state: RootState) => selectReportListSlice(state).requestError;

export function selectBatteryInventoryReport(
  state: RootState,
  reportId: number,
  reportType: ReportType,
): BatteryInventoryReport | null {
  const reports = selectReportListSlice(state).data?.map(item => getReportOfType(item, reportType));
  return reports?.find(report => report?.id === reportId) ?? null;
}

/** False if the worker has filed a later pickup report. The list starts with the newest one. */
export function selectIsLatestPickup(state: RootState, pickupReportId: number): boolean {
  const ownId = getUserProfileId(state);
  const latest = selectBatteryInventoryReports(state)?.find(({pickup_report}) => pickup_report.initiator_id === ownId);
  return !latest || latest.pickup_report.id === pickupReportId;
}

function selectDetailsSliceForReport(state: RootState, reportId: number, reportType: ReportType) {
  const details = selectReportDetailsSlice(state);
  return details.reportId === reportId && details.reportType === reportType ? details : null;
}

export const selectBatteryInventoryReportDetails = (state: RootState, reportId: number, reportType: ReportType) =>
  selectDetailsSliceForReport(state, reportId, reportType)?.data ?? null;
export const selectBatteryInventoryReportDetailsLoadingById = (
  state: RootState,
  reportId: number,
  reportType: ReportType,
) => selectDetailsSliceForReport(state, reportId, reportType)?.requestState === NetworkRequestState.STARTED;
export const selectBatteryInventoryReportDetailsLoadErrorById = (
  state: RootState,
  reportId: number,
  reportType: ReportType,
) => selectDetailsSliceForReport(state, reportId, reportType)?.requestError ?? null;
export const selectBatteryInventoryReportDetailsError = (state: RootState) =>
  selectReportDetailsSlice(state).requestError;

export const selectIsBatteryInventoryReportCreating = (state: RootState) =>
  state.batteryInventory.reports.create.requestState === NetworkRequestState.STARTED;
export const selectIsBatteryInventoryReportCreated = (state: RootState) =>
  state.batteryInventory.reports.create.requestState === NetworkRequestState.SUCCESS;
export const selectBatteryInventoryReportCreateError = (state: RootState) =>
  state.batteryInventory.reports.create.requestError;

export const selectIsBatteryInventoryReportEditing = (state: RootState) =>
  state.batteryInventory.reports.edit.requestState === NetworkRequestState.STARTED;
export const selectIsBatteryInventoryReportEdited = (state: RootState) =>
  state.batteryInventory.reports.edit.requestState === NetworkRequestState.SUCCESS;
/** True if the edit failed and the worker has dismissed the error. */
export const selectIsBatteryInventoryReportEditErrorDismissed = (state: RootState) =>
  !!getFailedRequestPayload(state.batteryInventory.reports.edit);
export const selectBatteryInventoryReportEditError = (state: RootState) =>
  state.batteryInventory.reports.edit.requestError;

export const selectIsBatteryInventoryReportConfirming = (state: RootState) =>
  state.batteryInventory.reports.confirm.requestState === NetworkRequestState.STARTED;
export const selectIsBatteryInventoryReportConfirmed = (state: RootState) =>
  state.batteryInventory.reports.confirm.requestState === NetworkRequestState.SUCCESS;
export const selectBatteryInventoryReportConfirmError = (state: RootState) =>
  state.batteryInventory.reports.confirm.requestError;

/** Managers and mechanics can review pending reports, except their own. */
const selectIsReportModerationAllowed = (state: RootState, report: BatteryInventoryReport | null) =>
  report?.status === ReportStatus.PENDING &&
  isUserManagerOrMechanic(state) &&
  report.initiator_id !== getUserProfileId(state);

export const selectIsPickupReportModerationAllowed = (state: RootState, item: BatteryInventoryReportListItem) =>
  selectIsReportModerationAllowed(state, item.pickup_report);
export const selectIsReturnReportModerationAllowed = (state: RootState, item: BatteryInventoryReportListItem) =>
  selectIsReportModerationAllowed(state, item.return_report);
