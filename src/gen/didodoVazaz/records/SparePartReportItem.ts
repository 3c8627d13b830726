export interface SparePartReportItem {
  item_id: string;
  item_code: string;
  item_name: string;
  item_tag: string;
  /** Absolute count after the change. */
  quantity: number;
}
