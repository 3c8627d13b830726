import {catchError, defer, EMPTY, map, merge, type Observable, of, share, switchMap, take, tap, timer} from 'rxjs';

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
  const sendFromAttempt = (attempt: number): Observable<ResponseBody> => {
    const result$ = defer(sendRequest).pipe(
      map(response => ({response})),
      catchError(() => of(undefined)),
      share(),
    );
    const response$ = result$.pipe(switchMap(result => (result ? of(result.response) : EMPTY)));
    const noResponse$ = merge(
      result$.pipe(switchMap(result => (result ? EMPTY : of(undefined)))),
      timer(NO_RESPONSE_TIMEOUT_MS),
    );
    const retrySignal$ = merge(
      noResponse$.pipe(
        take(1),
        tap(onNoResponse),
        switchMap(() => timer(Math.min(attempt ** 2 * 1000, MAX_RETRY_DELAY_MS))),
      ),
      backOnline$,
    );
    const retry$ = retrySignal$.pipe(
      take(1),
      switchMap(() => sendFromAttempt(attempt + 1)),
    );
    return merge(retry$, response$);
  };
  return sendFromAttempt(1).pipe(take(1));
}
