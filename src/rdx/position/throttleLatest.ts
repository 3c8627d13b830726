import {concat, connect, exhaustMap, type MonoTypeOperatorFunction, of, takeLast, takeUntil, timer} from 'rxjs';

/**
 * Emits the first value immediately. After `windowMs`, emits the latest value received in the meantime, if any. Unlike
 * in RxJS's `throttleTime`, that value doesn't start a new window.
 */
export const throttleLatest = <Value>(windowMs: number): MonoTypeOperatorFunction<Value> =>
  connect(values$ =>
    values$.pipe(exhaustMap(first => concat(of(first), values$.pipe(takeUntil(timer(windowMs)), takeLast(1))))),
  );
