import {NetworkRequestState} from '../../helpers/requestState';
import {getUserProfileId, isUserManagerOrMechanic} from '../../profile/selectors';
import {getFailedRequestPayload} from '../../reportFiling/formRequest';
import type {RootState} from '../../rootState';
import {getReportOfType} from './getReportOfType';
import {type BatteryInventoryReport, type BatteryInventoryReportListItem, type ReportKey, ReportStatus} from './types';

type ReportKeySelectorArguments = [reportId: ReportKey['reportId'], reportType: ReportKey['reportType']];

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
  ...[reportId, reportType]: ReportKeySelectorArguments
): BatteryInventoryReport | null {
  const item = selectReportListSlice(state).data?.find(
    candidate => getReportOfType(candidate, reportType)?.id === reportId,
  );
  return item ? getReportOfType(item, reportType) : null;
}

function selectDetailsSliceForReport(state: RootState, ...[reportId, reportType]: ReportKeySelectorArguments) {
  const details = selectReportDetailsSlice(state);
  return details.reportId === reportId && details.reportType === reportType ? details : null;
}

export const selectBatteryInventoryReportDetails = (state: RootState, ...key: ReportKeySelectorArguments) =>
  selectDetailsSliceForReport(state, ...key)?.data ?? null;
export const selectBatteryInventoryReportDetailsLoadingById = (state: RootState, ...key: ReportKeySelectorArguments) =>
  selectDetailsSliceForReport(state, ...key)?.requestState === NetworkRequestState.STARTED;
export const selectBatteryInventoryReportDetailsLoadErrorById = (
  state: RootState,
  ...key: ReportKeySelectorArguments
) => selectDetailsSliceForReport(state, ...key)?.requestError ?? null;
export const selectBatteryInventoryReportDetailsError = (state: RootState) =>
  selectReportDetailsSlice(state).requestError;

const createIsInRequestStateSelector =
  (requestState: NetworkRequestState, slice: 'create' | 'edit' | 'confirm') => (state: RootState) =>
    state.batteryInventory.reports[slice].requestState === requestState;

export const selectIsBatteryInventoryReportCreating = createIsInRequestStateSelector(
  NetworkRequestState.STARTED,
  'create',
);
export const selectIsBatteryInventoryReportCreated = createIsInRequestStateSelector(
  NetworkRequestState.SUCCESS,
  'create',
);
export const selectBatteryInventoryReportCreateError = (state: RootState) =>
  state.batteryInventory.reports.create.requestError;

export const selectIsBatteryInventoryReportEditing = createIsInRequestStateSelector(
  NetworkRequestState.STARTED,
  'edit',
);
export const selectIsBatteryInventoryReportEdited = createIsInRequestStateSelector(NetworkRequestState.SUCCESS, 'edit');
/** True if the edit failed and the worker has dismissed the error. */
export const selectIsBatteryInventoryReportEditErrorDismissed = (state: RootState) =>
  !!getFailedRequestPayload(state.batteryInventory.reports.edit);
export const selectBatteryInventoryReportEditError = (state: RootState) =>
  state.batteryInventory.reports.edit.requestError;

export const selectIsBatteryInventoryReportConfirming = createIsInRequestStateSelector(
  NetworkRequestState.STARTED,
  'confirm',
);
export const selectIsBatteryInventoryReportConfirmed = createIsInRequestStateSelector(
  NetworkRequestState.SUCCESS,
  'confirm',
);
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
