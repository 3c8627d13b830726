import {distinctUntilChanged, filter, map, type Observable, startWith, take, timeInterval} from 'rxjs';

import type {RootState} from '../rootState';
import {isCurrentAppStateBackground} from './selectors';

/** Nobody can swap a battery in less time, and no vehicle locks itself again that soon. */
const MIN_LOCKED_TIME_MS = 10_000;

/**
 * Emits false, and true when the worker returns after the phone was locked or another app was open for at least 10
 * seconds. Timers stop during that time, so a poll can miss a change that has been reversed by the time the worker
 * returns. A shorter absence, for example because of a system dialog, doesn't count.
 */
export const watchWasPhoneLocked = (state$: Observable<RootState>): Observable<boolean> =>
  state$.pipe(
    map(isCurrentAppStateBackground),
    distinctUntilChanged(),
    timeInterval(),
    filter(({value: isInBackground, interval}) => !isInBackground && interval >= MIN_LOCKED_TIME_MS),
    take(1),
    map(() => true),
    startWith(false),
  );
