import type {ReportStatus} from '../enums/ReportStatus';

/** Batteries that a worker took out of the warehouse, or brought back. */
export interface BatteryReport {
  id: number;
  status: ReportStatus;
  /** Rises when a report is corrected. */
  version: number;
  initiator_id: number;
  initiator?: {first_name: string; last_name: string};
  /** Unix seconds. */
  created: number;
  charged_batteries: number;
  /** Only of a return, as the damaged ones. */
  discharged_batteries?: number;
  damaged_batteries?: number;
  comment?: string | null;
  image_urls?: string[];
}

/** A pickup with the return that was filed against it. */
export interface BatteryReportPair {
  pickup_report: BatteryReport;
  return_report?: BatteryReport | null;
}
