export const SessionRequestState = {
  unset: 'unset',
  waiting: 'waiting',
  success: 'success',
  failure: 'failure',
} as const;
export type SessionRequestState = (typeof SessionRequestState)[keyof typeof SessionRequestState];
