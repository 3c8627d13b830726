import type {Dispatch, UnknownAction} from 'redux';
import {NEVER, of, Subject} from 'rxjs';

import {HttpClientError} from '../http/HttpClientError';
import {HttpResponseErrorZelvoServer} from '../http/HttpResponseErrorZelvoServer';
import {runEpicMarbles} from '../rdx/helpers/runEpicMarbles';
import type {RootState} from '../rdx/rootState';
import {accessTokenUpdateSuccessHook, waitForAccessTokenUpdate} from './accessTokenUpdateBridge';
import type {CommonSessionActions as Creators} from './createCommonActions';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {credentialsEpic} from './credentialsEpic';
import {PhoneAuthActions} from './PhoneAuthActions';
import {SessionActions} from './SessionActions';
import {sessionEpic} from './sessionEpic';
import {TokenAuthActions} from './TokenAuthActions';

type SessionOperation = 'updateAccessTokenAsync' | 'restoreSessionAsync' | 'logoutAsync';

const create = (
  creators: Creators,
  operation: SessionOperation,
  step: 'request' | 'success' | 'failure',
  payload?: unknown,
) => (creators[operation][step] as (value: unknown) => UnknownAction)(payload);

const createState = (refreshToken?: string, activeSessionType?: string) =>
  ({
    session: {
      credentials: {authRequestState: 'unset', refreshToken, accessToken: 'a'},
      generic: {activeSessionType, userActivityTimestamp: 0},
    },
  }) as Partial<RootState>;

const error = new Error('no');

describe('credentialsEpic', () => {
  it.each([
    ['both calls answer', '-r|', '-a|', '--s', 1],
    ['a wrong password asks for no access token', '-#', '-a|', '-f', 0],
    ['the second call fails', '-r|', '-#', '--f', 1],
  ])('login: %s', (_name, refreshAnswer, accessAnswer, expected, accessCalls) => {
    const getAccessToken = jest.fn();
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      getAccessToken.mockImplementation(() => cold(accessAnswer, {a: {access_token: 'a2'}}, error));
      const getRefreshToken = () => cold(refreshAnswer, {r: {refresh_token: 'r2'}}, error);
      const {request, success, failure} = CredentialsAuthActions.authenticateAsync;
      const actions = hot('l', {l: request({username: 'u', password: 'p'})});
      const dependencies = {sessionAdapters: {credentialsAuth: {getRefreshToken, getAccessToken}}};
      expectObservable(run(credentialsEpic, actions, createState(), dependencies)).toBe(expected, {
        s: success({refreshToken: 'r2', accessToken: 'a2'}),
        f: failure(error),
      });
    });
    expect(getAccessToken).toHaveBeenCalledTimes(accessCalls);
  });

  it('login: an answer without a token is a failed one, with a text of its own', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const {request, failure} = CredentialsAuthActions.authenticateAsync;
      const dependencies = {sessionAdapters: {credentialsAuth: {getRefreshToken: () => cold('a|', {a: undefined})}}};
      const actions = hot('l', {l: request({username: 'u', password: 'p'})});
      expectObservable(run(credentialsEpic, actions, createState(), dependencies as never)).toBe('f', {
        f: failure(new HttpClientError.ResponseBodyParseError()),
      });
    });
  });

  it('a session that the server has ended already is logged out', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const refused = new HttpResponseErrorZelvoServer.ServerResponseError({code: 210} as never, '');
      const dependencies = {sessionAdapters: {credentialsAuth: {logout: () => cold('#', {}, refused)}}};
      const actions = hot('l', {l: CredentialsAuthActions.logoutAsync.request({shouldResetToken: true})});
      expectObservable(run(credentialsEpic, actions, createState('r'), dependencies as never)).toBe('(cs)', {
        c: CredentialsAuthActions.logoutAsync.success(),
        s: SessionActions.logoutAsync.success(),
      });
    });
  });

  const payloads = {
    updateAccessTokenAsync: {request: {updateId: -1}, success: {accessToken: 'new'}},
    restoreSessionAsync: {request: undefined, success: {refreshToken: 'r', accessToken: 'new'}},
    logoutAsync: {request: {shouldResetToken: true}, success: undefined},
  };

  // The answer comes 3 frames after the request; by then the record may belong to another session.
  it.each<[string, SessionOperation, string | undefined, string, 'success' | 'failure' | undefined]>([
    ['an update', 'updateAccessTokenAsync', 'r', '---a|', 'success'],
    ['a failed update', 'updateAccessTokenAsync', 'r', '---#', 'failure'],
    ['an update of an ended session', 'updateAccessTokenAsync', undefined, '---a|', undefined],
    ['a failed update after another login', 'updateAccessTokenAsync', 'other', '---#', undefined],
    ['a restore', 'restoreSessionAsync', 'r', '---a|', 'success'],
    ['a failed restore', 'restoreSessionAsync', 'r', '---#', 'failure'],
    ['a restore after another login', 'restoreSessionAsync', 'other', '---a|', undefined],
    ['a failed restore after another login', 'restoreSessionAsync', 'other', '---#', undefined],
    ['a logout', 'logoutAsync', 'r', '---a|', 'success'],
    ['a failed logout', 'logoutAsync', 'r', '---#', 'failure'],
    ['a logout after another login', 'logoutAsync', 'other', '---a|', undefined],
  ])('%s', (_name, operation, tokenAtAnswer, response, outcome) => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const call = () => cold(response, {a: {access_token: 'new'}}, error);
      const state = cold('b-c', {b: createState('r'), c: createState(tokenAtAnswer)});
      const actions = hot('-r', {r: create(CredentialsAuthActions, operation, 'request', payloads[operation].request)});
      const dependencies = {sessionAdapters: {credentialsAuth: {getAccessToken: call, logout: call}}};
      const payload = outcome === 'success' ? payloads[operation].success : error;
      expectObservable(run(credentialsEpic, actions, state, dependencies)).toBe(outcome ? '----(cs)' : '', {
        c: outcome && create(CredentialsAuthActions, operation, outcome, payload),
        s: outcome && create(SessionActions, operation, outcome, payload),
      });
    });
  });

  it('ends a restore as soon as an update has lost its refresh token', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const refused = new HttpResponseErrorZelvoServer.ServerResponseError({code: 210} as never, '');
      const {restoreSessionAsync, updateAccessTokenAsync} = CredentialsAuthActions;
      const actions = hot('-ref', {
        r: restoreSessionAsync.request(),
        e: updateAccessTokenAsync.failure(error),
        f: updateAccessTokenAsync.failure(refused),
      });
      const dependencies = {sessionAdapters: {credentialsAuth: {getAccessToken: () => cold('----#', {}, error)}}};
      const output = run(credentialsEpic, actions, cold('b--c', {b: createState('r'), c: createState()}), dependencies);
      expectObservable(output).toBe('---(cs)', {
        c: restoreSessionAsync.failure(refused),
        s: SessionActions.restoreSessionAsync.failure(refused),
      });
    });
  });

  it.each<[string, SessionOperation, unknown, 'success' | 'failure']>([
    ['an update', 'updateAccessTokenAsync', {updateId: -1}, 'failure'],
    ['a restore', 'restoreSessionAsync', undefined, 'failure'],
    ['a logout on the server', 'logoutAsync', {shouldResetToken: true}, 'failure'],
    ['a logout on the phone alone', 'logoutAsync', {shouldResetToken: false}, 'success'],
  ])('without a refresh token %s ends at once, without a call', (_name, operation, request, outcome) => {
    runEpicMarbles(({hot, run, expectObservable}) => {
      const actions = hot('r', {r: create(CredentialsAuthActions, operation, 'request', request)});
      const payload = outcome === 'failure' ? expect.any(Error) : undefined;
      expectObservable(run(credentialsEpic, actions, createState())).toBe('(cs)', {
        c: {...create(CredentialsAuthActions, operation, outcome), ...(payload && {payload})},
        s: {...create(SessionActions, operation, outcome), ...(payload && {payload})},
      });
    });
  });
});

describe('sessionEpic', () => {
  it.each<[string | undefined, Creators | undefined]>([
    ['credentials', CredentialsAuthActions],
    ['token', TokenAuthActions],
    ['phone', PhoneAuthActions],
    ['basic', undefined],
    [undefined, undefined],
  ])('routes the requests of login type %s', (type, target) => {
    runEpicMarbles(({hot, run, expectObservable}) => {
      const operations: SessionOperation[] = ['logoutAsync', 'updateAccessTokenAsync', 'restoreSessionAsync'];
      const requests = operations.map(operation => create(SessionActions, operation, 'request', {updateId: -1}));
      const answers = operations.map(operation =>
        target
          ? create(target, operation, 'request', {updateId: -1})
          : create(
              SessionActions,
              operation,
              'failure',
              new Error(`Session type ${type} does not support ${operation} action`),
            ),
      );
      expectObservable(run(sessionEpic, hot('012', requests as never), createState('r', type))).toBe(
        '012',
        answers as never,
      );
    });
  });
});

it.each([
  ['login', 'credentials', CredentialsAuthActions.authenticateAsync],
  ['token exchange', 'token', TokenAuthActions.exchangeTokenAsync],
  ['phone confirmation', undefined, PhoneAuthActions.phoneAuthConfirmCodeAsync],
] as const)('leaves a %s in flight alone when the start-up asks for the old session', (_name, type, login) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('lrfr', {
      l: {type: login.request.type},
      r: SessionActions.restoreSessionAsync.request(),
      f: login.failure(error),
    });
    expectObservable(run(sessionEpic, actions, createState('r', 'credentials'))).toBe(type ? 't--r' : '---r', {
      t: type && SessionActions.setSessionType({type}),
      r: CredentialsAuthActions.restoreSessionAsync.request(),
    });
  });
});

describe('waitForAccessTokenUpdate', () => {
  /** A store of which only the session's epics are real. */
  function startEpics(getAccessToken: () => unknown, activeSessionType?: string) {
    const actions = new Subject<UnknownAction>();
    let stop = () => {};
    runEpicMarbles(({run}) => {
      const state = createState('r', activeSessionType);
      const dependencies = {sessionAdapters: {credentialsAuth: {getAccessToken}}};
      const subscriptions = [credentialsEpic, sessionEpic].map(epic =>
        run(epic, actions, state, dependencies).subscribe(action => actions.next(action)),
      );
      stop = () => subscriptions.forEach(subscription => subscription.unsubscribe());
    });
    return {store: {dispatch: ((action: UnknownAction) => actions.next(action)) as Dispatch}, stop: () => stop()};
  }

  it('gives the new token', async () => {
    const {store} = startEpics(() => of({access_token: 'new'}), 'credentials');
    await expect(waitForAccessTokenUpdate(store)).resolves.toBe('new');
  });

  it('fails when no login type is active', async () => {
    const {store} = startEpics(() => NEVER);
    await expect(waitForAccessTokenUpdate(store)).rejects.toThrow('does not support updateAccessTokenAsync');
  });

  it('fails when the epics are torn down before the answer', async () => {
    const {store, stop} = startEpics(() => NEVER, 'credentials');
    const token = waitForAccessTokenUpdate(store);
    stop();
    await expect(token).rejects.toThrow('interrupted');
  });

  it('takes no answer meant for an older update', async () => {
    const updateIds: number[] = [];
    const store = {
      dispatch: ((action: {payload: {updateId: number}}) => updateIds.push(action.payload.updateId)) as never,
    };
    void waitForAccessTokenUpdate(store);
    const token = waitForAccessTokenUpdate(store);
    accessTokenUpdateSuccessHook('old', updateIds[0]);
    accessTokenUpdateSuccessHook('new', updateIds[1]);
    await expect(token).resolves.toBe('new');
  });
});
