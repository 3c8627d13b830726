import type {Reducer} from 'redux';
import {combineEpics} from 'redux-observable';
import {startWith, switchMap} from 'rxjs';

import {workerChangeActions} from '../../session/workerChangeActions';
import {type AppEpic, ofAction} from '../helpers/epics';

const types = new Set(workerChangeActions.map(({type}) => type));

/**
 * Resets slices on login and logout, because another worker may be using the phone. Don't use this for persisted
 * slices: the reset would remove the `_persist` marker, and the slice would no longer be stored.
 */
export const resetOnWorkerChange = <Reducers extends Record<string, Reducer>>(reducers: Reducers): Reducers =>
  Object.fromEntries(
    Object.entries(reducers).map(([name, reduce]): [string, Reducer] => [
      name,
      (state, action) => reduce(types.has(action.type) ? undefined : state, action),
    ]),
  ) as Reducers;

/**
 * Restarts epics on login and logout. This stops timers and pending requests from the previous worker.
 */
export const restartOnWorkerChange =
  (epics: AppEpic[]): AppEpic =>
  (action$, ...rest) =>
    action$.pipe(
      ofAction(...workerChangeActions),
      startWith(null),
      switchMap(() => combineEpics(...epics)(action$, ...rest)),
    );
