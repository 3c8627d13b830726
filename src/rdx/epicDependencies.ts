import type {CrashReporter} from '../utils/crashReporter';
import type {RentalChargerApiClient} from './api/RentalChargerApiClient';

export interface Credentials {
  username: string;
  password: string;
}

/** The server calls of the session library, one record per login type. */
export interface SessionAdapters {
  credentialsAuth: {
    getRefreshToken(credentials: Credentials): Promise<{refresh_token: string}>;
    getAccessToken(payload: {refresh_token: string}): Promise<{access_token: string}>;
    logout(payload: {refresh_token: string}): Promise<unknown>;
  };
}

export interface EpicDependencies {
  serverApi: RentalChargerApiClient;
  crashReporter: CrashReporter;
  sessionAdapters: SessionAdapters;
}
