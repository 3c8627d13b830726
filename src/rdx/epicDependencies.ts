import type {BasicAuthAdapter} from '../session/BasicAuthAdapter';
import type {CrashReporter} from '../utils/crashReporter';
import type {RentalChargerApiClient} from './api/RentalChargerApiClient';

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

export interface EpicDependencies {
  serverApi: RentalChargerApiClient;
  crashReporter: CrashReporter;
  sessionAdapters: SessionAdapters;
}
