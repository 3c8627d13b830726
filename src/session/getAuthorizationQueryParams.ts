/** Always empty, because the login request has no additional query parameters. */
export const getAuthorizationQueryParams = (): Record<string, never> => ({});
