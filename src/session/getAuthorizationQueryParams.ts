/** The login call's own query parameters: none. */
export const getAuthorizationQueryParams = (): Record<string, never> => ({});
