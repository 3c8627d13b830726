import {concat, connect, exhaustMap, type MonoTypeOperatorFunction, of, takeLast, takeUntil, timer} from 'rxjs';

/**
 * A value passes at once and opens a window; at the window's end the newest value that came meanwhile
 * follows. That one opens no window, as it would with the library's throttling.
 */
export const throttleLatest = <Value>(windowMs: number): MonoTypeOperatorFunction<Value> =>
  connect(values$ =>
    values$.pipe(exhaustMap(first => concat(of(first), values$.pipe(takeUntil(timer(windowMs)), takeLast(1))))),
  );
