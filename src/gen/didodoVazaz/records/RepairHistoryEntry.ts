export interface RepairHistoryEntry {
  /** Unix timestamp in seconds. */
  created: number;
  charger_firstname?: string | null;
  charger_lastname?: string | null;
  /** ID of the mechanic. */
  external_id: number | string;
  issues: {name: string; display_name?: string | null; comment?: string | null}[];
}
