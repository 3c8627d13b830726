import {HttpClientError} from '../http/HttpClientError';
import {HttpErrorUtils} from '../http/HttpErrorUtils';

const INTERNAL_ERROR_MESSAGES = ['DATABASE_ERROR', 'TOO_MANY_REQUESTS', 'SERVER_ERROR', 'TIMEOUT'];

/** True if the request failed for a reason that has nothing to do with the user. */
export function isInternalRequestError(error: unknown): boolean {
  const {RequestNetworkError, RequestAbortError} = HttpClientError;
  if ([RequestNetworkError, RequestAbortError].some(type => HttpErrorUtils.isInstanceOf(error, type))) return true;
  const text = (error as {toString?(): string} | null | undefined)?.toString?.().toUpperCase() ?? '';
  return INTERNAL_ERROR_MESSAGES.some(internal => text.includes(internal));
}
