import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';

export interface SparePartLimitOptions {
  /** Set this for missing parts, because they aren't taken from stock. */
  ignoreAvailableQuantity?: boolean;
  /** Upper limit for every part. A part's own maximum can only lower it. */
  defaultMaxCount?: number;
}

/** Returns the highest count that the worker can set for a part. */
export const getSparePartLimit = (
  {max_repair_usage = Infinity, quantity = 0}: SparePart,
  {ignoreAvailableQuantity = false, defaultMaxCount = 2}: SparePartLimitOptions,
): number => Math.min(defaultMaxCount, max_repair_usage, ignoreAvailableQuantity ? Infinity : quantity);
