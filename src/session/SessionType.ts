/** The login types. Each one's record stands in the slice under this very name. */
export const SessionType = {
  credentials: 'credentials',
  token: 'token',
  phone: 'phone',
  basic: 'basic',
} as const;
export type SessionType = (typeof SessionType)[keyof typeof SessionType];
