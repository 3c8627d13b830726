/**
 * Position of a weekday within a month. Counting from `FIRST`, the numbers are zero-based, so
 * `THIRD` is 2.
 */
export const WeekdayOccurance = {
  LAST: 0,
  FIRST: 0,
  SECOND: 1,
  THIRD: 2,
  FOURTH: 3,
  FIFTH: 4,
} as const;
export type WeekdayOccurance = (typeof WeekdayOccurance)[keyof typeof WeekdayOccurance];
