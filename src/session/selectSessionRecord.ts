import type {CredentialsSessionState, SessionRootState} from './sessionState';
import type {SessionType} from './SessionType';

/** The record of one login type; none when the host does not mount it. */
export function selectSessionRecord(
  {session}: SessionRootState,
  type?: SessionType,
): Partial<CredentialsSessionState> | undefined {
  return type && session[type];
}
