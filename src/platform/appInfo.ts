import * as Application from 'expo-application';
import Constants from 'expo-constants';

/** Returns the version of the installed app. In the browser, returns the version from the Expo config. */
export const getNativeVersion = (): string =>
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

export const getBuildNumber = (): string => Application.nativeBuildVersion ?? '0';

/** Returns the app's Android package name, or null in the browser. */
export const getApplicationId = (): string | null => Application.applicationId;

export const getAppVersion = (prefix = ''): string => [prefix, getNativeVersion()].filter(Boolean).join('.');
