import {filter, map, type Observable, startWith, take} from 'rxjs';

import type {RootState} from '../rootState';
import {isCurrentAppStateBackground} from './selectors';

/**
 * Emits false, and true as soon as the app is in the background. While the phone is locked, timers stop, so a poll can
 * miss a change that has been reversed by the time the worker returns.
 */
export const watchWasInBackground = (state$: Observable<RootState>): Observable<boolean> =>
  state$.pipe(
    filter(isCurrentAppStateBackground),
    take(1),
    map(() => true),
    startWith(false),
  );
