import {jwtDecode} from 'jwt-decode';

import {appConfig} from '../../app/config/appConfig';
import type {UserId} from '../../session/sessionState';

/** What the access token's payload tells of its worker. */
export const getWorkerIdFromPayload = (payload: object): UserId | undefined =>
  (payload as {data?: Record<string, UserId | undefined>}).data?.[appConfig.userIdKey];

/** Whose token it is; nobody's when it is missing or cannot be read. */
export function readWorkerId(accessToken: string | undefined): UserId | undefined {
  if (!accessToken) return undefined;
  try {
    return getWorkerIdFromPayload(jwtDecode(accessToken));
  } catch {
    return undefined;
  }
}
