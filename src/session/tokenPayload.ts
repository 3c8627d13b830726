import {jwtDecode} from 'jwt-decode';

import type {UserId} from './sessionState';

/** Nothing for a missing or unreadable token: an error thrown in a reducer would restart all epics. */
export function decodeToken(accessToken = ''): object | undefined {
  try {
    return jwtDecode(accessToken);
  } catch {
    return undefined;
  }
}

/** Whose token it is, by the name that the payload gives the id. */
export const getTokenUserId = (payload: object | undefined, userIdKey: string) =>
  (payload as {data?: Record<string, UserId | undefined>} | undefined)?.data?.[userIdKey];
