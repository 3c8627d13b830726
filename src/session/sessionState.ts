import type {StoredError} from '../utils/toStoredError';
import type {SessionRequestState} from './SessionRequestState';
import type {SessionType} from './SessionType';

export type UserId = number | string;

export interface SessionTokens {
  refreshToken: string;
  accessToken: string;
}

export interface CredentialsSessionState extends Partial<SessionTokens> {
  authRequestState: SessionRequestState;
  authError?: StoredError;
  /** The failure of the last session restore. */
  abortAuthError?: StoredError;
}

export interface GenericSessionState {
  activeSessionType?: SessionType;
  userId?: UserId;
  sessionId?: string;
  userActivityTimestamp: number;
}

/** The records a host mounts: always the generic one, and one for each login type it uses. */
export interface SessionState {
  generic: GenericSessionState;
  credentials?: CredentialsSessionState;
}

/** What the session library needs of the host's state. */
export interface SessionRootState {
  session: SessionState;
}
