export interface SparePartReportItem {
  item_id: string;
  item_code: string;
  item_name: string;
  item_tag: string;
  /** Total number after the change, not the difference. */
  quantity: number;
}
