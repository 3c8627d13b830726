/** Returns the index of the first visible dot. `previous` is the index that this function returned last time. */
export function getFirstVisibleIndicatorIndex(
  previous: number,
  current: number,
  count: number,
  maxIndicators: number,
): number {
  const overflow = Math.max(0, count - maxIndicators);
  if (overflow === 0) return 0;
  const half = Math.floor(maxIndicators / 2);
  return current - previous > half ? Math.min(current - half, overflow) : Math.max(current - half, 0);
}
