import type {BatteryReport, BatteryReportPair} from '../../../gen/didodoVazaz/records/BatteryReport';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {BatteryReportFormData, ReportKey, ReportType} from './types';

interface BatteryReportsPage {
  list: BatteryReportPair[];
  pages: {has_next_page: boolean};
}

type PickupReportType = typeof ReportType.PICKUP;
type ReturnReportType = typeof ReportType.RETURN;

export type CreateReportRequest =
  | {reportType: PickupReportType; data: BatteryReportFormData}
  | {reportType: ReturnReportType; pickupReportId: number; data: BatteryReportFormData};

export type CreatedReport =
  | {reportType: PickupReportType; reportId: number; pickupReport: BatteryReport}
  | {reportType: ReturnReportType; reportId: number; pickupReportId: number; returnReport: BatteryReport};

export type ChangedReport =
  | {reportType: PickupReportType; reportId: number; pickupReport: BatteryReport}
  | {reportType: ReturnReportType; reportId: number; returnReport: BatteryReport};

export const loadBatteryInventoryReportsAsyncAction = createAsyncAction<void, BatteryReportsPage>(
  '@batteryInventory/LOAD_REPORTS_REQUEST',
);
export const loadMoreBatteryInventoryReportsAsyncAction = createAsyncAction<void, BatteryReportsPage>(
  '@batteryInventory/LOAD_MORE_REPORTS_REQUEST',
  // A reload starts again at page 1. Appending a page that was requested before the reload would leave a gap in the
  // list.
  {resetOn: [loadBatteryInventoryReportsAsyncAction.request]},
);
export const dismissLoadBatteryInventoryReportsErrorAction = createAction(
  '@batteryInventory/DISMISS_LOAD_REPORTS_ERROR',
);

export const loadBatteryInventoryReportDetailsAsyncAction = createAsyncAction<
  ReportKey,
  ReportKey & {details: BatteryReport}
>('@batteryInventory/LOAD_REPORT_DETAILS_REQUEST');
export const dismissLoadBatteryInventoryReportDetailsErrorAction = createAction(
  '@batteryInventory/DISMISS_LOAD_REPORT_DETAILS_ERROR',
);

export const clearCreateBatteryInventoryReportStateAction = createAction('@batteryInventory/CLEAR_CREATE_REPORT_STATE');
export const createBatteryInventoryReportAsyncAction = createAsyncAction<CreateReportRequest, CreatedReport>(
  '@batteryInventory/CREATE_REPORT_REQUEST',
  {resetOn: [clearCreateBatteryInventoryReportStateAction], failureTitle: $tk.actions.createReport},
);
export const dismissCreateBatteryInventoryReportErrorAction = createAction(
  '@batteryInventory/DISMISS_CREATE_REPORT_ERROR',
);

export const clearEditBatteryInventoryReportStateAction = createAction('@batteryInventory/CLEAR_EDIT_REPORT_STATE');
export const editBatteryInventoryReportAsyncAction = createAsyncAction<
  ReportKey & {data: BatteryReportFormData},
  ChangedReport
>('@batteryInventory/EDIT_REPORT_REQUEST', {
  resetOn: [clearEditBatteryInventoryReportStateAction],
  failureTitle: $tk.screenTitles.batteryInventoryReports,
});
export const dismissEditBatteryInventoryReportErrorAction = createAction('@batteryInventory/DISMISS_EDIT_REPORT_ERROR');

export const clearConfirmBatteryInventoryReportStateAction = createAction(
  '@batteryInventory/CLEAR_CONFIRM_REPORT_STATE',
);
export const confirmBatteryInventoryReportAsyncAction = createAsyncAction<ReportKey, ChangedReport>(
  '@batteryInventory/CONFIRM_REPORT_REQUEST',
  {resetOn: [clearConfirmBatteryInventoryReportStateAction], failureTitle: $tk.screenTitles.batteryInventoryReports},
);
export const dismissConfirmBatteryInventoryReportErrorAction = createAction(
  '@batteryInventory/DISMISS_CONFIRM_Report_ERROR',
);
