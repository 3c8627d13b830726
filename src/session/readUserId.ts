import {jwtDecode} from 'jwt-decode';

import type {UserId} from './sessionState';

/** Whose access token it is, by the name that its payload gives the id; nobody's when it is missing or unreadable. */
export function readUserId(accessToken: string | undefined, userIdKey: string): UserId | undefined {
  if (!accessToken) return undefined;
  try {
    return jwtDecode<{data?: Record<string, UserId | undefined>}>(accessToken).data?.[userIdKey];
  } catch {
    return undefined;
  }
}
