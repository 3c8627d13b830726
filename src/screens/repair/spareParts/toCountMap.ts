import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';

/** The counts of a report, but for parts that the list does not offer. */
export const toCountMap = (
  items: readonly Pick<SparePartReportItem, 'item_id' | 'quantity'>[],
  spareParts: readonly SparePart[],
): Record<string, number> =>
  Object.fromEntries(
    items
      .filter(({item_id}) => spareParts.some(({id}) => id === item_id))
      .map(({item_id, quantity}) => [item_id, quantity]),
  );
