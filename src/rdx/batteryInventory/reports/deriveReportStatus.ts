import type {BatteryReport, BatteryReportPair} from '../../../gen/didodoVazaz/records/BatteryReport';
import {type BatteryInventoryReport, type BatteryInventoryReportListItem, ReportStatus} from './types';

/** A report that was corrected when it was confirmed counts as updated. Every report enters the store this way. */
export function deriveReportStatus(report: BatteryReport): BatteryInventoryReport {
  const isUpdated = report.status === ReportStatus.CONFIRMED && report.version > 1;
  return {...report, status: isUpdated ? ReportStatus.UPDATED : report.status};
}

export const deriveReportsStatus = (list: readonly BatteryReportPair[]): BatteryInventoryReportListItem[] =>
  list.map(({pickup_report, return_report}) => ({
    pickup_report: deriveReportStatus(pickup_report),
    return_report: return_report ? deriveReportStatus(return_report) : null,
  }));
