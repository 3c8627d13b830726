import type {UnknownAction} from 'redux';
import {StateObservable} from 'redux-observable';
import {Subject} from 'rxjs';

import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {SessionActions} from '../../session/SessionActions';
import {SessionType} from '../../session/SessionType';
import {isReloadPrevented} from '../../utils/preventReload';
import type {EpicDependencies} from '../epicDependencies';
import {showFailureAction} from '../failures/actions';
import {startWrite} from '../helpers/pendingWrites';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import type {RootState} from '../rootState';
import {logoutAction} from './actions';
import {authEpic} from './epics';

const error = new Error('offline');

it.each([
  ['shows an error if the worker is still logged in', {refreshToken: 'r', accessToken: 'a'}, '-t'],
  ['shows no error if nobody was logged in', {}, ''],
])('after a failed logout, %s', (_name, credentials, expected) => {
  const session = {credentials, generic: {activeSessionType: SessionType.credentials}} as RootState['session'];
  runEpicMarbles(({hot, run, expectObservable}) => {
    const action$ = hot('-f', {f: SessionActions.logoutAsync.failure(error)});
    expectObservable(run(authEpic, action$, {session})).toBe(expected, {
      t: showFailureAction({titleIntlId: $tk.menu.action.logOut, names: [], error}),
    });
  });
});

it.each<[string, UnknownAction]>([
  ['it succeeds', SessionActions.logoutAsync.success()],
  ['it fails', SessionActions.logoutAsync.failure(error)],
  ['the next login', CredentialsAuthActions.authenticateAsync.success({accessToken: 'a', refreshToken: 'r'})],
])('a logout prevents the app from reloading until %s', (_name, end) => {
  const action$ = new Subject<UnknownAction>();
  const session = {credentials: {}, generic: {activeSessionType: SessionType.credentials}};
  const state$ = new StateObservable(new Subject<RootState>(), {session} as RootState);
  authEpic(action$, state$, {} as EpicDependencies).subscribe(action => action$.next(action));
  action$.next(logoutAction());
  action$.next(logoutAction());
  expect(isReloadPrevented()).toBe(true);
  action$.next(end);
  expect(isReloadPrevented()).toBe(false);
});

it('logs out once all write requests have ended, even if the phone is locked', async () => {
  // Android stops timers while the phone is locked, so don't advance them.
  jest.useFakeTimers();
  const action$ = new Subject<UnknownAction>();
  const emitted: UnknownAction[] = [];
  authEpic(action$, {} as never, {} as EpicDependencies).subscribe(action => emitted.push(action));
  const flushPromises = async () => {
    for (let turn = 0; turn < 10; turn++) await Promise.resolve();
  };
  const write = {titleIntlId: 'title', names: []};
  const endFirst = startWrite(write);
  action$.next(logoutAction());
  endFirst();
  // The response has triggered another request.
  const endSecond = startWrite(write);
  await flushPromises();
  expect(emitted).toEqual([]);
  endSecond();
  await flushPromises();
  expect(emitted).toContainEqual(SessionActions.logoutAsync.request({shouldResetToken: true}));
  jest.useRealTimers();
});
