/**
 * Weekdays as numbers starting with Monday at 0. JavaScript's `getDay()` starts with Sunday, so
 * convert with `(getDay() + 6) % 7`: Sunday's 0 becomes 6, and Monday's 1 becomes 0.
 */
export const WeekDay = {
  MONDAY: 0,
  TUESDAY: 1,
  WEDNESDAY: 2,
  THURSDAY: 3,
  FRIDAY: 4,
  SATURDAY: 5,
  SUNDAY: 6,
} as const;
export type WeekDay = (typeof WeekDay)[keyof typeof WeekDay];
