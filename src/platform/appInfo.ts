import * as Application from 'expo-application';
import Constants from 'expo-constants';

/** The version shipped to the store; the browser build has only the manifest's. */
export const getNativeVersion = (): string =>
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

export const getBuildNumber = (): string => Application.nativeBuildVersion ?? '0';

export const getAppVersion = (prefix = ''): string => [prefix, getNativeVersion()].filter(Boolean).join('.');
