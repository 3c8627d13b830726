import {type BatteryInventoryReportListItem, ReportType} from './types';

export const getReportOfType = (item: BatteryInventoryReportListItem, reportType: ReportType) =>
  reportType === ReportType.PICKUP ? item.pickup_report : item.return_report;
