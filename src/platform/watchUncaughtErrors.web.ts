import type {WatchUncaughtErrors} from './watchUncaughtErrors.types';

export const watchUncaughtErrors: WatchUncaughtErrors = onError =>
  window.addEventListener('error', ({error, message}) => onError(error ?? message));
