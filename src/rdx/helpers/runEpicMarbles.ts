import type {UnknownAction} from 'redux';
import {StateObservable} from 'redux-observable';
import {type Observable, Subject} from 'rxjs';
import {type RunHelpers, TestScheduler} from 'rxjs/testing';

import type {EpicDependencies} from '../epicDependencies';
import type {RootState} from '../rootState';
import type {AppEpic} from './epics';

interface EpicRunHelpers extends RunHelpers {
  /**
   * Runs an epic with a marble stream of actions. `state` and `dependencies` only need to contain what the epic reads.
   */
  run(
    epic: AppEpic,
    action$: Observable<UnknownAction>,
    state?: Partial<RootState> | Observable<Partial<RootState>>,
    dependencies?: unknown,
  ): Observable<UnknownAction>;
}

/** Runs an epic test with marble diagrams and virtual time. */
export function runEpicMarbles(test: (helpers: EpicRunHelpers) => void): void {
  const scheduler = new TestScheduler((actual, expected) => expect(actual).toEqual(expected));
  scheduler.run(helpers =>
    test({
      ...helpers,
      run: (epic, action$, state = {}, dependencies = {}) => {
        const isStream = 'subscribe' in state;
        const states = isStream ? (state as Observable<RootState>) : new Subject<RootState>();
        const state$ = new StateObservable(states, (isStream ? {} : state) as RootState);
        return epic(action$, state$, dependencies as EpicDependencies);
      },
    }),
  );
}
