import type {CredentialsSessionState, SessionRootState} from './sessionState';
import type {SessionType} from './SessionType';

/** Returns the state of a login type, or undefined if the app doesn't use it. */
export function selectLoginTypeState(
  {session}: SessionRootState,
  type?: SessionType,
): Partial<CredentialsSessionState> | undefined {
  return type && session[type];
}
