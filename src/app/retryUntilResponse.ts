import {
  catchError,
  defer,
  delay,
  EMPTY,
  from,
  ignoreElements,
  merge,
  type Observable,
  of,
  switchMap,
  take,
  tap,
  timeout,
} from 'rxjs';

const NO_RESPONSE_TIMEOUT_MS = 5000;
const MAX_RETRY_DELAY_MS = 30_000;

interface RetryUntilResponseOptions<ResponseBody> {
  sendRequest(): Promise<ResponseBody>;
  /** Each emission triggers an immediate retry. */
  backOnline$: Observable<unknown>;
  /** Called for each request that fails or has had no response for 5 seconds. */
  onNoResponse(): void;
}

/** Repeats a request until a response arrives. A late response to an earlier attempt counts as well. */
export function retryUntilResponse<ResponseBody>({
  sendRequest,
  backOnline$,
  onNoResponse,
}: RetryUntilResponseOptions<ResponseBody>): Observable<ResponseBody> {
  const sendAttempt = (attempt: number): Observable<ResponseBody> => {
    const request = sendRequest();
    const response$ = from(request).pipe(catchError(() => EMPTY));
    const noResponse$ = from(request).pipe(
      timeout(NO_RESPONSE_TIMEOUT_MS),
      ignoreElements(),
      catchError(() => of('no response')),
    );
    const retryDelay$ = noResponse$.pipe(tap(onNoResponse), delay(Math.min(attempt ** 2 * 1000, MAX_RETRY_DELAY_MS)));
    const retry$ = merge(retryDelay$, backOnline$).pipe(
      take(1),
      switchMap(() => sendAttempt(attempt + 1)),
    );
    // Keep waiting for this response during the next attempts, because it may only be late.
    return merge(response$, retry$);
  };
  return defer(() => sendAttempt(1)).pipe(take(1));
}
