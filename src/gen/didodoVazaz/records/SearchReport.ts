import type {SearchReportReason} from '../enums/SearchReportReason';

/** Attempt to find a lost vehicle. */
export interface SearchReport {
  id: number;
  /** Unix timestamp in seconds. */
  created: number;
  photo_url?: string | null;
  charger_full_name?: string | null;
  reason: SearchReportReason;
  comment?: string | null;
}
