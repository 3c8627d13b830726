import {SessionActions} from '../../session/SessionActions';
import {SessionType} from '../../session/SessionType';
import {appStateChangedAction} from '../appState/actions';
import type {RootState} from '../rootState';
import {createAsyncAction} from './actions';
import {createRetryEpic} from './createRetryEpic';
import {runEpicMarbles} from './runEpicMarbles';

const loadAsyncAction = createAsyncAction<string>('@test/LOAD_START');
const actions = {
  a: loadAsyncAction.request('a'),
  b: loadAsyncAction.request('b'),
  s: loadAsyncAction.success(),
  f: loadAsyncAction.failure(new Error('no')),
  u: appStateChangedAction('active'),
  o: SessionActions.logoutAsync.success(),
};

const createConnectionState = (isConnected: boolean, accessToken = 'access') =>
  ({
    netInfo: {isConnected},
    session: {
      credentials: {accessToken, refreshToken: 'refresh'},
      generic: {activeSessionType: SessionType.credentials},
    },
  }) as unknown as RootState;

it.each([
  ['retries with increasing delays', 'af 1s f 4s f 9s s', '-- 999ms a 4s a 9s a'],
  ['starts with a short delay again after a success', 'af 1s f 4s s f', '-- 999ms a 4s a 1001ms a'],
  ['retries immediately when the app becomes active, unless a request is in flight', 'afuu', '--a'],
  ['does not retry if a newer request has been sent', 'afb', ''],
  ['stops retrying after a logout', 'afo', ''],
])('%s', (_name, given, expected) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    expectObservable(run(createRetryEpic(loadAsyncAction), hot(given, actions), createConnectionState(true))).toBe(
      expected,
      actions,
    );
  });
});

it.each([
  ['retries immediately when the connection returns', 'access', '-----a'],
  ['does not retry while nobody is logged in', '', ''],
])('%s', (_name, accessToken, expected) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const state$ = hot('n--n-y', {
      n: createConnectionState(false, accessToken),
      y: createConnectionState(true, accessToken),
    });
    expectObservable(run(createRetryEpic(loadAsyncAction), hot('-af', actions), state$), '^ 900ms !').toBe(
      expected,
      actions,
    );
  });
});
