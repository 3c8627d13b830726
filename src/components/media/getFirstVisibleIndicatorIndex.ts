import clamp from 'lodash/clamp';

/** Keeps the current dot in the middle of the visible ones, except near both ends. */
export const getFirstVisibleIndicatorIndex = (current: number, count: number, maxIndicators: number): number =>
  clamp(current - Math.floor(maxIndicators / 2), 0, Math.max(0, count - maxIndicators));
