import type {HandleUncaughtErrors} from './handleUncaughtErrors.types';

export const handleUncaughtErrors: HandleUncaughtErrors = onError =>
  window.addEventListener('error', ({error, message}) => onError(error ?? message));
