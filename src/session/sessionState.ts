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
  /** Error from the last attempt to restore the session, if it failed. */
  abortAuthError?: StoredError;
}

export type TokenSessionState = CredentialsSessionState;

export interface PhoneSessionState extends Partial<SessionTokens> {
  /** Phone number that the last verification code was requested for. */
  phone?: string;
  /** Identifies the verification code that the user has to enter. */
  verificationCodeHashToken?: string;
  authError?: StoredError;
}

export interface BasicSessionState {
  authToken?: string;
  phone?: string;
  /** Generated for each sign-in. Also used as the password. */
  deviceId?: string;
  /** Last confirmed code, or the registration code from the last sign-up. */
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

/**
 * State of the session slice. `generic` always exists. Each of the other fields exists only if the app supports that
 * login type.
 */
export interface SessionState {
  generic: GenericSessionState;
  credentials?: CredentialsSessionState;
  token?: TokenSessionState;
  phone?: PhoneSessionState;
  basic?: BasicSessionState;
}

/** The part of the app's state that the session code needs. */
export interface SessionRootState {
  session: SessionState;
}
