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

export type TokenSessionState = CredentialsSessionState;

export interface PhoneSessionState extends Partial<SessionTokens> {
  /** The number of the last successful code request. */
  phone?: string;
  /** The server's token for the code that awaits confirmation. */
  verificationCodeHashToken?: string;
  authError?: StoredError;
}

export interface BasicSessionState {
  authToken?: string;
  phone?: string;
  /** Made anew for each sign-in, and its password too. */
  deviceId?: string;
  /** The last confirmed code, or the registration code of the last sign-up. */
  code?: string;
  identifyUserNetworkState: SessionRequestState;
  confirmVerificationNetworkState: SessionRequestState;
  authError?: StoredError;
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
  token?: TokenSessionState;
  phone?: PhoneSessionState;
  basic?: BasicSessionState;
}

/** What the session library needs of the host's state. */
export interface SessionRootState {
  session: SessionState;
}
