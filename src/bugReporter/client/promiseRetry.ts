import {retryRequest} from '../../utils/retryRequest';
import {AbortError} from './AbortError';

/**
 * Retries a failed call up to `retries` times, with delays of 1, 2, 4… seconds. Unlike `retryRequest`, this doesn't
 * count the first attempt as a retry.
 */
export const promiseRetry = <Result>(call: () => Promise<Result>, {retries}: {retries: number}): Promise<Result> =>
  retryRequest(call, {
    retries: retries + 1,
    getDelay: attempt => 2 ** (attempt - 1) * 1000,
    shouldRetry: error => !(error instanceof AbortError),
  });
