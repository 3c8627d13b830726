import type {PersistedState} from 'redux-persist';

interface LegacySession {
  accessToken?: string;
  authRequestState?: string;
  refreshToken?: string;
  sessionId?: string;
  userActivityTimestamp?: number;
  userId?: number | string;
}

/** Converts the flat session from old app versions to the current format. An invalid session is removed. */
export function persistMigrationV1(stored: PersistedState): PersistedState {
  const {session, ...state} = (stored ?? {}) as {session?: LegacySession & {credentials?: unknown}};
  const result = state as NonNullable<PersistedState>;
  if (typeof session !== 'object' || session === null) return result;
  if (session.credentials) return stored;
  const {accessToken, authRequestState, refreshToken, sessionId, userActivityTimestamp, userId} = session;
  return Object.assign(result, {
    session: {
      credentials: {accessToken, authRequestState, refreshToken},
      generic: {activeSessionType: 'credentials', sessionId, userActivityTimestamp, userId},
    },
  });
}
