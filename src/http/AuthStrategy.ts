export const AuthStrategy = {
  ANY: 'ANY',
  JWT: 'JWT',
  BASIC: 'BASIC',
  NONE: 'NONE',
  MULTI: 'MULTI',
  UNKNOWN: 'UNKNOWN',
  CUSTOM: 'CUSTOM',
} as const;
export type AuthStrategy = (typeof AuthStrategy)[keyof typeof AuthStrategy];
