/**
 * Whether a feedback list is hidden, can be skipped or must be filled in.
 */
export const FeedbackListNecessity = {
  DISABLED: 'disabled',
  OPTIONAL: 'optional',
  MANDATORY: 'mandatory',
} as const;
export type FeedbackListNecessity = (typeof FeedbackListNecessity)[keyof typeof FeedbackListNecessity];
