import type {ReportStatus} from '../enums/ReportStatus';

/** Report of the batteries that a worker took from the warehouse or returned. */
export interface BatteryReport {
  id: number;
  status: ReportStatus;
  /** Incremented when the report is corrected. */
  version: number;
  initiator_id: number;
  initiator?: {first_name: string; last_name: string};
  /** Unix timestamp in seconds. */
  created: number;
  charged_batteries: number;
  /** Like `damaged_batteries`, only set in return reports. */
  discharged_batteries?: number;
  damaged_batteries?: number;
  comment?: string | null;
  image_urls?: string[];
}

/** A pickup report and the return report that belongs to it. */
export interface BatteryReportPair {
  pickup_report: BatteryReport;
  return_report?: BatteryReport | null;
}
