import {jwtDecode} from 'jwt-decode';

import type {UserId} from './sessionState';

/**
 * Returns undefined if the token is missing or unreadable. An error here would restart all epics, because this function
 * is called in reducers.
 */
export function decodeToken(accessToken = ''): object | undefined {
  try {
    return jwtDecode(accessToken);
  } catch {
    return undefined;
  }
}

/** Returns the ID of the user that the token belongs to. `userIdKey` is the field name of the ID in the payload. */
export const getTokenUserId = (payload: object | undefined, userIdKey: string) =>
  (payload as {data?: Record<string, UserId | undefined>} | undefined)?.data?.[userIdKey];
