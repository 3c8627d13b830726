/** One past repair of a vehicle. */
export interface RepairHistoryEntry {
  /** Unix seconds. */
  created: number;
  charger_firstname?: string | null;
  charger_lastname?: string | null;
  /** That of the mechanic. */
  external_id: number | string;
  issues: {name: string; display_name?: string | null; comment?: string | null}[];
}
