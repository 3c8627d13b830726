import type {GenericSessionState, UserId} from './sessionState';

export interface SessionIdSettings {
  /** How long a session id stays valid after the last activity. */
  sessionIdValiditySeconds: number;
  /** The fixed middle part of every session id. */
  userType: string;
  /** Stands for the user while none is known. */
  deviceId: string;
}

export function generateSessionId({deviceId, userType}: SessionIdSettings, userId?: UserId): string {
  return `${userId || deviceId}${userType}${Math.floor(Date.now() / 1000)}`;
}

export function generateSessionIdIfNeeded(settings: SessionIdSettings, state: GenericSessionState): string {
  const isValid = Date.now() - state.userActivityTimestamp < settings.sessionIdValiditySeconds * 1000;
  return state.sessionId && isValid ? state.sessionId : generateSessionId(settings, state.userId);
}
