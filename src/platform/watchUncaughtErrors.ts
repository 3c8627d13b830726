import type {WatchUncaughtErrors} from './watchUncaughtErrors.types';

/**
 * In production, replaces React Native's default handler, which would stop the app. In development, keeps the default
 * handler, because it displays the error.
 */
export const watchUncaughtErrors: WatchUncaughtErrors = onError => {
  if (!__DEV__) ErrorUtils.setGlobalHandler(error => onError(error));
};
