/**
 * Who can start a triage. Workers are the sole initiator type.
 */
export const TriageInitiatorType = {
  CHARGER: 'charger',
} as const;
export type TriageInitiatorType = (typeof TriageInitiatorType)[keyof typeof TriageInitiatorType];
