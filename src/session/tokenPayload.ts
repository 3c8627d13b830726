import {jwtDecode} from 'jwt-decode';

import type {UserId} from './sessionState';

/**
 * Returns undefined if the token is missing or unreadable. It must not throw, because reducers call it, and an error in
 * a reducer would restart all epics.
 */
export function decodeTokenPayload(accessToken = ''): object | undefined {
  try {
    return jwtDecode(accessToken);
  } catch {
    return undefined;
  }
}

/** Returns the ID of the user that the token belongs to. `userIdKey` is the name of the payload field with the ID. */
export const getUserIdFromTokenPayload = (payload: object | undefined, userIdKey: string) =>
  (payload as {data?: Record<string, UserId | undefined>} | undefined)?.data?.[userIdKey];
