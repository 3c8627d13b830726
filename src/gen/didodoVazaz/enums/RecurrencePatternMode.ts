/**
 * Kinds of pattern that a recurrence can follow.
 */
export const RecurrencePatternMode = {
  CYCLE_RECURRENCE_PATTERN: 'cycle_recurrence_pattern',
  DUMMY: 'dummy',
} as const;
export type RecurrencePatternMode = (typeof RecurrencePatternMode)[keyof typeof RecurrencePatternMode];
