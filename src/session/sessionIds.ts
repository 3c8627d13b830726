import type {GenericSessionState, UserId} from './sessionState';

export interface SessionIdSettings {
  /** The session ID is renewed after this time without user activity. */
  sessionIdValiditySeconds: number;
  /** Fixed middle part of every session ID. */
  userType: string;
  /** Used in session IDs while the user ID is unknown. */
  deviceId: string;
}

export function generateSessionId({deviceId, userType}: SessionIdSettings, userId?: UserId): string {
  return `${userId || deviceId}${userType}${Math.floor(Date.now() / 1000)}`;
}

export function generateSessionIdIfNeeded(settings: SessionIdSettings, state: GenericSessionState): string {
  const isValid = Date.now() - state.userActivityTimestamp < settings.sessionIdValiditySeconds * 1000;
  return state.sessionId && isValid ? state.sessionId : generateSessionId(settings, state.userId);
}
