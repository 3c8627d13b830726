import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';

export interface SparePartLimitOptions {
  /** Missing parts are not taken from stock. */
  ignoreAvailableQuantity?: boolean;
  /** For parts without a maximum of their own. */
  defaultMaxCount?: number;
}

/** The most pieces that a part's counter allows. */
export const getSparePartLimit = (
  {max_repair_usage = Infinity, quantity = 0}: SparePart,
  {ignoreAvailableQuantity = false, defaultMaxCount = 2}: SparePartLimitOptions,
): number => Math.min(defaultMaxCount, max_repair_usage, ignoreAvailableQuantity ? Infinity : quantity);
