/**
 * Whether a monthly rule repeats on a fixed date or on a certain weekday.
 */
export const MonthlyRecurrenceMode = {
  BY_EXACT_DAY: 'by_exact_day',
  BY_DAY_OF_WEEK: 'by_day_of_week',
} as const;
export type MonthlyRecurrenceMode = (typeof MonthlyRecurrenceMode)[keyof typeof MonthlyRecurrenceMode];
