/** One line of a spare-part report. */
export interface SparePartReportItem {
  item_id: string;
  item_code: string;
  item_name: string;
  item_tag: string;
  /** The absolute count after the change. */
  quantity: number;
}
