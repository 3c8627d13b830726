import type {GenericSessionState, UserId} from './sessionState';

export interface SessionIdSettings {
  /** After this time without activity, the session ID is renewed. */
  sessionIdValiditySeconds: number;
  /** Fixed middle part of every session ID. */
  userType: string;
  /** Replaces the user ID in session IDs while the user is unknown. */
  deviceId: string;
}

export function generateSessionId({deviceId, userType}: SessionIdSettings, userId?: UserId): string {
  return `${userId || deviceId}${userType}${Math.floor(Date.now() / 1000)}`;
}

export function generateSessionIdIfNeeded(settings: SessionIdSettings, state: GenericSessionState): string {
  const isValid = Date.now() - state.userActivityTimestamp < settings.sessionIdValiditySeconds * 1000;
  return state.sessionId && isValid ? state.sessionId : generateSessionId(settings, state.userId);
}
