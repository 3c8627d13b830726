import {distinctUntilChanged, filter, map, type Observable, pairwise} from 'rxjs';

import type {RootState} from '../rootState';
import {selectIsConnectedToNetwork} from './selectors';

/** Emits whenever the phone is connected again after a connection loss. */
export const watchReconnects = (state$: Observable<RootState>): Observable<unknown> =>
  state$.pipe(
    map(selectIsConnectedToNetwork),
    distinctUntilChanged(),
    pairwise(),
    filter(([before, now]) => before === false && now === true),
  );
