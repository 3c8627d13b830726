/**
 * Unit in which a single rule of a recurrence repeats.
 */
export const SubruleRecurrenceMode = {
  DAILY: 'daily',
  WEEKLY: 'weekly',
  MONTHLY: 'monthly',
} as const;
export type SubruleRecurrenceMode = (typeof SubruleRecurrenceMode)[keyof typeof SubruleRecurrenceMode];
