/** Login types. Each value is also the key of that login type's state in the session slice. */
export const SessionType = {
  credentials: 'credentials',
  token: 'token',
  phone: 'phone',
  basic: 'basic',
} as const;
export type SessionType = (typeof SessionType)[keyof typeof SessionType];
