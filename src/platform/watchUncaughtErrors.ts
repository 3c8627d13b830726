import type {WatchUncaughtErrors} from './watchUncaughtErrors.types';

/** React Native's own handler shows an error to developers. To workers it would end the app's code for it. */
export const watchUncaughtErrors: WatchUncaughtErrors = onError => {
  if (!__DEV__) ErrorUtils.setGlobalHandler(error => onError(error));
};
