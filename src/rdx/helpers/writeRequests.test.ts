import type {UnknownAction} from 'redux';
import {StateObservable} from 'redux-observable';
import {Subject, type Subscription} from 'rxjs';

import {isReloadPrevented} from '../../utils/preventReload';
import type {RootState} from '../rootState';
import {createAsyncAction} from './actions';
import {runLatestRequest} from './epics';

const write = createAsyncAction('@test/WRITE', {failureTitle: 'Write'});

it.each<[string, (result$: Subject<UnknownAction[]>, epic: Subscription) => void]>([
  [
    'succeeds',
    result$ => {
      result$.next([write.success()]);
      result$.complete();
    },
  ],
  ['fails, even if the epic continues afterwards', result$ => result$.next([write.failure(new Error('NO'))])],
  ['is interrupted by a logout', (_result$, epic) => epic.unsubscribe()],
])('prevents the app from reloading until the write request %s', (_name, end) => {
  const action$ = new Subject<UnknownAction>();
  const result$ = new Subject<UnknownAction[]>();
  const state$ = new StateObservable(new Subject<RootState>(), {} as RootState);
  const epic = runLatestRequest(write, action$, state$, () => result$).subscribe();
  action$.next(write.request());
  expect(isReloadPrevented()).toBe(true);
  end(result$, epic);
  expect(isReloadPrevented()).toBe(false);
});
