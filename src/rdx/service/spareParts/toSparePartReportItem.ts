import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';

/** Spare part with the number of pieces used or missing. */
export interface CountedSparePart extends SparePart {
  count: number;
}

export const toSparePartReportItem = ({id, code, name, tag, count}: CountedSparePart): SparePartReportItem => ({
  item_id: id,
  item_code: code,
  item_name: name,
  item_tag: tag,
  quantity: count,
});
