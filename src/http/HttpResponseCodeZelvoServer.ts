const codes = {
  OK: 0,
  REFRESH_TOKEN_INVALID: 210,
  NOT_AUTHORIZED: 503,
  INVALID_REQUEST: 702,
  TOO_MANY_REQUESTS: 1005,
  NOT_ENOUGH_PERMISSIONS: 1006,
} as const;

type ResponseCodeByName = typeof codes;
type NameByResponseCode = {readonly [Name in keyof ResponseCodeByName as ResponseCodeByName[Name]]: Name};

/** Maps names to codes, and codes to names. */
export const HttpResponseCodeZelvoServer = {
  ...codes,
  ...(Object.fromEntries(Object.entries(codes).map(([name, code]) => [code, name])) as NameByResponseCode),
};
