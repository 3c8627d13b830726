import type {ConfirmVerificationResponseType} from './ConfirmVerificationResponseType';
import type {PhoneVerificationMethod} from './PhoneVerificationMethod';
import type {UserId} from './sessionState';

export interface Credentials {
  username: string;
  password: string;
}

/** What every login with a refresh token needs. */
export interface RefreshTokenAdapter {
  getAccessToken(payload: {refresh_token: string}): Promise<{access_token: string}>;
  logout(payload: {refresh_token: string}): Promise<unknown>;
}

interface PhoneCode {
  phone: string;
  verification_code_hash_token: string;
}

export interface BasicAuthUser {
  id: UserId;
}

export interface RegisteredUser extends BasicAuthUser {
  phone: string;
}

export interface ConfirmVerificationResponse {
  type: ConfirmVerificationResponseType;
  auth?: RegisteredUser;
}

export interface SignupResponse {
  auth: RegisteredUser;
}

/** The server calls of the basic login. The device id of a sign-in is its password too. */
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
  /** Whether an error of the identify call signs the user out. Without it every one does that is not internal. */
  shouldCallIdentifyUserFailureAction?(error: unknown): boolean;
  logout?(phone: string, deviceId: string): Promise<unknown>;
  /** For the identify call of a record without a device id. */
  deviceId?: string;
}

/** The server calls of the session library, one record per login type. This app uses the first alone. */
export interface SessionAdapters {
  credentialsAuth: RefreshTokenAdapter & {
    getRefreshToken(credentials: Credentials): Promise<{refresh_token: string}>;
  };
  phoneAuth?: RefreshTokenAdapter & {
    startAuthentication(payload: {phone: string}): Promise<{verification_code_hash_token: string}>;
    sendCodeThroughVoice(payload: PhoneCode): Promise<unknown>;
    confirmAuthentication(payload: PhoneCode & {verification_code: string}): Promise<{refresh_token: string}>;
  };
  tokenAuth?: RefreshTokenAdapter & {
    /** Takes the payload of the exchange request as it is. */
    getRefreshToken(payload: unknown): Promise<{refresh_token: string}>;
  };
  basicAuth?: BasicAuthAdapter;
}
