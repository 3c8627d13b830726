/**
 * Tells a single event from a repeating one.
 */
export const RecurrenceMode = {
  ONE_OFF: 'one_off',
  RECURRENT: 'recurrent',
} as const;
export type RecurrenceMode = (typeof RecurrenceMode)[keyof typeof RecurrenceMode];
