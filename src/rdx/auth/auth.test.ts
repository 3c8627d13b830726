import {SessionActions} from '../../session/SessionActions';
import {SessionType} from '../../session/SessionType';
import {showFailureAction} from '../failures/actions';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import type {RootState} from '../rootState';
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
