/**
 * Problems that can be reported about a vehicle that is missing, hard to reach or not found after
 * booking.
 */
export const ReportProblemTypes = {
  MISSING: 'missing',
  HARD_TO_REACH: 'hard_to_reach',
  CANNOT_FIND_AFTER_BOOKING: 'cannot_find_after_booking',
} as const;
export type ReportProblemTypes = (typeof ReportProblemTypes)[keyof typeof ReportProblemTypes];
