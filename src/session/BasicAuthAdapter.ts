import type {ConfirmVerificationResponseType} from './ConfirmVerificationResponseType';
import type {PhoneVerificationMethod} from './PhoneVerificationMethod';
import type {UserId} from './sessionState';

export interface BasicAuthUser {
  id: UserId;
}

export interface RegisteredUser extends BasicAuthUser {
  phone: string;
}

export interface ConfirmVerificationAnswer {
  type: ConfirmVerificationResponseType;
  auth?: RegisteredUser;
}

export interface SignupAnswer {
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
  confirmVerification?(phone: string, password: string, code: string): Promise<ConfirmVerificationAnswer>;
  signup?(payload: {
    phone_number: string;
    password: string;
    email?: string;
    bypass_duplicated_email_check: true;
    registration_code: string;
  }): Promise<SignupAnswer>;
  /** Whether an error of the identify call signs the user out. Without it every one does that is not internal. */
  shouldCallIdentifyUserFailureAction?(error: unknown): boolean;
  logout?(phone: string, deviceId: string): Promise<unknown>;
  /** For the identify call of a record without a device id. */
  deviceId?: string;
}
