import type {ConfirmVerificationResponseType} from './otherLogins/ConfirmVerificationResponseType';
import type {PhoneVerificationMethod} from './otherLogins/PhoneVerificationMethod';
import type {UserId} from './sessionState';

export interface Credentials {
  username: string;
  password: string;
}

/** Server calls that all login types with a refresh token have in common. */
export interface RefreshTokenLoginAdapter {
  getAccessToken(payload: {refresh_token: string}): Promise<{access_token: string}>;
  logout(payload: {refresh_token: string}): Promise<unknown>;
}

interface VerificationCodeReference {
  phone: string;
  verification_code_hash_token: string;
}

export interface BasicAuthUser {
  id: UserId;
}

export interface BasicAuthUserWithPhone extends BasicAuthUser {
  phone: string;
}

export interface ConfirmVerificationResponse {
  type: ConfirmVerificationResponseType;
  auth?: BasicAuthUserWithPhone;
}

export interface SignupResponse {
  auth: BasicAuthUserWithPhone;
}

/** Server calls for the basic login, which uses a generated device ID as the password. */
export interface BasicAuthAdapter {
  requestLogin(phone: string, deviceId: string): Promise<unknown>;
  verifyLogin(phone: string, deviceId: string, code: string): Promise<BasicAuthUser>;
  identifyUserByPhone(phone: string, deviceId: string | undefined): Promise<BasicAuthUser>;
  startVerification?(
    phone: string,
    deviceId: string,
    method: PhoneVerificationMethod,
    androidHashString: string | undefined,
    deviceToken: string | undefined,
  ): Promise<{normalised_phone_number?: string}>;
  confirmVerification?(phone: string, password: string, code: string): Promise<ConfirmVerificationResponse>;
  signup?(payload: {
    phone_number: string;
    password: string;
    email?: string;
    bypass_duplicated_email_check: true;
    registration_code: string;
  }): Promise<SignupResponse>;
  /**
   * Returns true if this error from an identify request should end the session. Not called for internal errors, because
   * they never end the session. If the app doesn't provide this function, all other errors end the session.
   */
  shouldCallIdentifyUserFailureAction?(error: unknown): boolean;
  logout?(phone: string, deviceId: string): Promise<unknown>;
  /** Device ID for identify requests if the stored session has none. */
  deviceId?: string;
}

/** Server calls for the session library, by login type. This app only uses `credentialsAuth`. */
export interface SessionAdapters {
  credentialsAuth: RefreshTokenLoginAdapter & {
    getRefreshToken(credentials: Credentials): Promise<{refresh_token: string}>;
  };
  phoneAuth?: RefreshTokenLoginAdapter & {
    startAuthentication(payload: {phone: string}): Promise<{verification_code_hash_token: string}>;
    sendCodeThroughVoice(payload: VerificationCodeReference): Promise<unknown>;
    confirmAuthentication(
      payload: VerificationCodeReference & {verification_code: string},
    ): Promise<{refresh_token: string}>;
  };
  tokenAuth?: RefreshTokenLoginAdapter & {
    /** `payload` comes unchanged from the `exchangeTokenAsync.request` action. */
    getRefreshToken(payload: unknown): Promise<{refresh_token: string}>;
  };
  basicAuth?: BasicAuthAdapter;
}
