/**
 * Verdicts on an app version, ranging from invalid to fully accepted.
 */
export const AppVersionState = {
  INVALID: 'invalid',
  DISABLED: 'disabled',
  DEPRECATED: 'deprecated',
  OK: 'ok',
} as const;
/**
 * Union of the values above, not of the keys, so a new entry extends the type by itself.
 */
export type AppVersionState = (typeof AppVersionState)[keyof typeof AppVersionState];
