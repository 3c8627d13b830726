import type {WatchUncaughtErrors} from './watchUncaughtErrors.types';

/**
 * Replaces React Native's default handler in production, where it would stop the app. In development, it's kept because
 * it displays the error.
 */
export const watchUncaughtErrors: WatchUncaughtErrors = onError => {
  if (!__DEV__) ErrorUtils.setGlobalHandler(error => onError(error));
};
