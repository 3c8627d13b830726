import type {OpenMissingSparePartsReport} from '../../../gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';

/** Returns one item per spare part, with the total quantity missing from all vehicles. */
export function mergeMissingSparePartItems(reports: readonly OpenMissingSparePartsReport[]): SparePartReportItem[] {
  const byId = new Map<string, SparePartReportItem>();
  for (const item of reports.flatMap(({items}) => items)) {
    const quantity = (byId.get(item.item_id)?.quantity ?? 0) + item.quantity;
    byId.set(item.item_id, {...(byId.get(item.item_id) ?? item), quantity});
  }
  return [...byId.values()];
}
