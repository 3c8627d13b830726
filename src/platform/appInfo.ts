import * as Application from 'expo-application';
import Constants from 'expo-constants';

/** The version shipped to the store; the browser build has only the manifest's. */
export const getNativeVersion = (): string =>
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

export const getBuildNumber = (): string => Application.nativeBuildVersion ?? '0';

/** The id under which the phone and the store know the app; a browser knows none. */
export const getApplicationId = (): string | null => Application.applicationId;

export const getAppVersion = (prefix = ''): string => [prefix, getNativeVersion()].filter(Boolean).join('.');
