import type {HandleUncaughtErrors} from './handleUncaughtErrors.types';

/**
 * In production, replaces React Native's default handler, which would stop the app. In development, keeps the default
 * handler, because it displays the error.
 */
export const handleUncaughtErrors: HandleUncaughtErrors = onError => {
  if (!__DEV__) ErrorUtils.setGlobalHandler(error => onError(error));
};
