import type {Reducer} from 'redux';
import {combineEpics} from 'redux-observable';
import {startWith, switchMap} from 'rxjs';

import {workerChangeActions} from '../../session/workerChangeActions';
import {type AppEpic, ofAction} from '../helpers/epics';

const types = new Set(workerChangeActions.map(({type}) => type));

/** Slices that begin afresh when another worker may hold the phone. Around a stored slice it would break the storing. */
export const resetOnWorkerChange = <Reducers extends Record<string, Reducer>>(reducers: Reducers): Reducers =>
  Object.fromEntries(
    Object.entries(reducers).map(([name, reduce]): [string, Reducer] => [
      name,
      (state, action) => reduce(types.has(action.type) ? undefined : state, action),
    ]),
  ) as Reducers;

/** The same for epics: their timers end, and nothing waits for an answer that was meant for the worker before. */
export const restartOnWorkerChange =
  (epics: AppEpic[]): AppEpic =>
  (action$, ...rest) =>
    action$.pipe(
      ofAction(...workerChangeActions),
      startWith(null),
      switchMap(() => combineEpics(...epics)(action$, ...rest)),
    );
