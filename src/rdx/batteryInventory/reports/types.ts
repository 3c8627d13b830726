import type {BatteryReport} from '../../../gen/didodoVazaz/records/BatteryReport';
import type {PhotoAsset} from '../../../utils/photos/PhotoAsset';

/** These values are also keys in the translations, so changing one breaks its messages. */
export const ReportType = {
  PICKUP: 'pickup',
  RETURN: 'return',
} as const;
export type ReportType = (typeof ReportType)[keyof typeof ReportType];

/** The backend never sends `UPDATED`. `deriveReportStatus` sets it for confirmed reports that were corrected. */
export const ReportStatus = {
  PENDING: 'pending',
  CONFIRMED: 'confirmed',
  UPDATED: 'updated',
} as const;
export type ReportStatus = (typeof ReportStatus)[keyof typeof ReportStatus];

export interface BatteryInventoryReport extends Omit<BatteryReport, 'status'> {
  status: ReportStatus;
}

export interface BatteryInventoryReportListItem {
  pickup_report: BatteryInventoryReport;
  return_report: BatteryInventoryReport | null;
}

export interface BatteryReportFormData {
  charged_batteries?: number;
  discharged_batteries?: number;
  damaged_batteries?: number;
  comment?: string | null;
  photos: PhotoAsset[];
}

export interface ReportKey {
  reportId: number;
  reportType: ReportType;
}
