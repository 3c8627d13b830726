import type {BatteryReport, BatteryReportPair} from '../../../gen/didodoVazaz/records/BatteryReport';
import {type BatteryInventoryReport, type BatteryInventoryReportListItem, ReportStatus} from './types';

/**
 * Sets the status to "updated" if the report was corrected when it was confirmed. Call this for every report before
 * storing it.
 */
export function deriveReportStatus(report: BatteryReport): BatteryInventoryReport {
  const isUpdated = report.status === ReportStatus.CONFIRMED && report.version > 1;
  return {...report, status: isUpdated ? ReportStatus.UPDATED : report.status};
}

export const deriveReportsStatus = (list: readonly BatteryReportPair[]): BatteryInventoryReportListItem[] =>
  list.map(({pickup_report, return_report}) => ({
    pickup_report: deriveReportStatus(pickup_report),
    return_report: return_report ? deriveReportStatus(return_report) : null,
  }));
