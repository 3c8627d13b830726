import {distinctUntilChanged, filter, map, type Observable, pairwise} from 'rxjs';

import type {RootState} from '../rootState';
import {selectIsConnectedToNetwork} from './selectors';

/** Emits each time the phone is back online after a connection loss. */
export const watchReconnects = (state$: Observable<RootState>): Observable<unknown> =>
  state$.pipe(
    map(selectIsConnectedToNetwork),
    distinctUntilChanged(),
    pairwise(),
    filter(([before, now]) => before === false && now === true),
  );
