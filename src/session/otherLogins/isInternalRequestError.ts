import {HttpClientError} from '../../http/HttpClientError';
import {HttpErrorUtils} from '../../http/HttpErrorUtils';

const INTERNAL_ERROR_MESSAGES = ['DATABASE_ERROR', 'TOO_MANY_REQUESTS', 'SERVER_ERROR', 'TIMEOUT'];

/**
 * True if the request failed because of a network or server problem, so the error says nothing about the user's login.
 */
export function isInternalRequestError(error: unknown): boolean {
  const {RequestNetworkError, RequestAbortError} = HttpClientError;
  if ([RequestNetworkError, RequestAbortError].some(type => HttpErrorUtils.isInstanceOf(error, type))) return true;
  const text = (error as {toString?(): string} | null | undefined)?.toString?.().toUpperCase() ?? '';
  return INTERNAL_ERROR_MESSAGES.some(internal => text.includes(internal));
}
