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
import {PhoneAuthActions} from './otherLogins/PhoneAuthActions';
import {TokenAuthActions} from './otherLogins/TokenAuthActions';
import {SessionActions} from './SessionActions';
import {sessionEpic} from './sessionEpic';

type SessionOperation = 'updateAccessTokenAsync' | 'restoreSessionAsync' | 'logoutAsync';

const create = (
  creators: Creators,
  operation: SessionOperation,
  step: 'request' | 'success' | 'failure',
  payload?: unknown,
) => (creators[operation][step] as (value: unknown) => UnknownAction)(payload);

const createRootStateWithSession = (refreshToken?: string, activeSessionType?: string) =>
  ({
    session: {
      credentials: {authRequestState: 'unset', refreshToken, accessToken: 'a'},
      generic: {activeSessionType, userActivityTimestamp: 0},
    },
  }) as Partial<RootState>;

const error = new Error('no');

describe('credentialsEpic', () => {
  it.each([
    ['succeeds if both requests succeed', '-r|', '-a|', '--s', 1],
    ['does not request an access token after a wrong password', '-#', '-a|', '-f', 0],
    ['fails if the second request fails', '-r|', '-#', '--f', 1],
  ])('login: %s', (_name, refreshAnswer, accessAnswer, expected, accessCalls) => {
    const getAccessToken = jest.fn();
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      getAccessToken.mockImplementation(() => cold(accessAnswer, {a: {access_token: 'a2'}}, error));
      const getRefreshToken = () => cold(refreshAnswer, {r: {refresh_token: 'r2'}}, error);
      const {request, success, failure} = CredentialsAuthActions.authenticateAsync;
      const actions = hot('l', {l: request({username: 'u', password: 'p'})});
      const dependencies = {sessionAdapters: {credentialsAuth: {getRefreshToken, getAccessToken}}};
      expectObservable(run(credentialsEpic, actions, createRootStateWithSession(), dependencies)).toBe(expected, {
        s: success({refreshToken: 'r2', accessToken: 'a2'}),
        f: failure(error),
      });
    });
    expect(getAccessToken).toHaveBeenCalledTimes(accessCalls);
  });

  it('login: fails with a specific error if the response has no token', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const {request, failure} = CredentialsAuthActions.authenticateAsync;
      const dependencies = {sessionAdapters: {credentialsAuth: {getRefreshToken: () => cold('a|', {a: undefined})}}};
      const actions = hot('l', {l: request({username: 'u', password: 'p'})});
      expectObservable(run(credentialsEpic, actions, createRootStateWithSession(), dependencies as never)).toBe('f', {
        f: failure(new HttpClientError.ResponseBodyParseError()),
      });
    });
  });

  it('logs out if the server has already ended the session', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const rejectionError = new HttpResponseErrorZelvoServer.ServerResponseError({code: 210} as never, '');
      const dependencies = {sessionAdapters: {credentialsAuth: {logout: () => cold('#', {}, rejectionError)}}};
      const actions = hot('l', {l: CredentialsAuthActions.logoutAsync.request({shouldResetToken: true})});
      expectObservable(run(credentialsEpic, actions, createRootStateWithSession('r'), dependencies as never)).toBe(
        '(cs)',
        {
          c: CredentialsAuthActions.logoutAsync.success(),
          s: SessionActions.logoutAsync.success(),
        },
      );
    });
  });

  const payloads = {
    updateAccessTokenAsync: {request: {updateId: -1}, success: {accessToken: 'new'}},
    restoreSessionAsync: {request: undefined, success: {refreshToken: 'r', accessToken: 'new'}},
    logoutAsync: {request: {shouldResetToken: true}, success: undefined},
  };

  // The third column is the refresh token that is in the store when the response arrives. If it isn't "r", the session
  // has changed since the request.
  it.each<[string, SessionOperation, string | undefined, string, 'success' | 'failure' | undefined]>([
    ['updates the access token', 'updateAccessTokenAsync', 'r', '---a|', 'success'],
    ['reports a failed update', 'updateAccessTokenAsync', 'r', '---#', 'failure'],
    ['ignores an update if the session has ended', 'updateAccessTokenAsync', undefined, '---a|', undefined],
    ['ignores a failed update after another login', 'updateAccessTokenAsync', 'other', '---#', undefined],
    ['restores a session', 'restoreSessionAsync', 'r', '---a|', 'success'],
    ['reports a failed restore', 'restoreSessionAsync', 'r', '---#', 'failure'],
    ['ignores a restore after another login', 'restoreSessionAsync', 'other', '---a|', undefined],
    ['ignores a failed restore after another login', 'restoreSessionAsync', 'other', '---#', undefined],
    ['logs out', 'logoutAsync', 'r', '---a|', 'success'],
    ['reports a failed logout', 'logoutAsync', 'r', '---#', 'failure'],
    ['ignores a logout after another login', 'logoutAsync', 'other', '---a|', undefined],
  ])('%s', (_name, operation, tokenAtAnswer, response, outcome) => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const call = () => cold(response, {a: {access_token: 'new'}}, error);
      const state = cold('b-c', {b: createRootStateWithSession('r'), c: createRootStateWithSession(tokenAtAnswer)});
      const actions = hot('-r', {r: create(CredentialsAuthActions, operation, 'request', payloads[operation].request)});
      const dependencies = {sessionAdapters: {credentialsAuth: {getAccessToken: call, logout: call}}};
      const payload = outcome === 'success' ? payloads[operation].success : error;
      expectObservable(run(credentialsEpic, actions, state, dependencies)).toBe(outcome ? '----(cs)' : '', {
        c: outcome && create(CredentialsAuthActions, operation, outcome, payload),
        s: outcome && create(SessionActions, operation, outcome, payload),
      });
    });
  });

  it('retries a restore until the server responds, so that a bad connection does not log the worker out', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const {request, success} = CredentialsAuthActions.restoreSessionAsync;
      const getAccessToken = jest
        .fn()
        .mockReturnValueOnce(cold('#', {}, new HttpClientError.RequestNetworkError()))
        .mockReturnValueOnce(cold('a|', {a: {access_token: 'new'}}));
      const dependencies = {sessionAdapters: {credentialsAuth: {getAccessToken}}};
      const tokens = {refreshToken: 'r', accessToken: 'new'};
      const output$ = run(credentialsEpic, hot('r', {r: request()}), createRootStateWithSession('r'), dependencies);
      expectObservable(output$).toBe('10s (cs)', {
        c: success(tokens),
        s: SessionActions.restoreSessionAsync.success(tokens),
      });
    });
  });

  it('ends a restore as soon as an update fails because of the refresh token', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const rejectionError = new HttpResponseErrorZelvoServer.ServerResponseError({code: 210} as never, '');
      const {restoreSessionAsync, updateAccessTokenAsync} = CredentialsAuthActions;
      const actions = hot('-ref', {
        r: restoreSessionAsync.request(),
        e: updateAccessTokenAsync.failure(error),
        f: updateAccessTokenAsync.failure(rejectionError),
      });
      const dependencies = {sessionAdapters: {credentialsAuth: {getAccessToken: () => cold('----#', {}, error)}}};
      const output = run(
        credentialsEpic,
        actions,
        cold('b--c', {b: createRootStateWithSession('r'), c: createRootStateWithSession()}),
        dependencies,
      );
      expectObservable(output).toBe('---(cs)', {
        c: restoreSessionAsync.failure(rejectionError),
        s: SessionActions.restoreSessionAsync.failure(rejectionError),
      });
    });
  });

  it.each<[string, SessionOperation, unknown, 'success' | 'failure']>([
    ['an update', 'updateAccessTokenAsync', {updateId: -1}, 'failure'],
    ['a restore', 'restoreSessionAsync', undefined, 'failure'],
    ['a logout on the server', 'logoutAsync', {shouldResetToken: true}, 'failure'],
    ['a local logout', 'logoutAsync', {shouldResetToken: false}, 'success'],
  ])('completes %s without a request if there is no refresh token', (_name, operation, request, outcome) => {
    runEpicMarbles(({hot, run, expectObservable}) => {
      const actions = hot('r', {r: create(CredentialsAuthActions, operation, 'request', request)});
      const payload = outcome === 'failure' ? expect.any(Error) : undefined;
      expectObservable(run(credentialsEpic, actions, createRootStateWithSession())).toBe('(cs)', {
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
      const expectedActions = operations.map(operation =>
        target
          ? create(target, operation, 'request', {updateId: -1})
          : create(
              SessionActions,
              operation,
              'failure',
              new Error(`Session type ${type} does not support ${operation} action`),
            ),
      );
      expectObservable(run(sessionEpic, hot('012', requests as never), createRootStateWithSession('r', type))).toBe(
        '012',
        expectedActions as never,
      );
    });
  });
});

it.each([
  ['login', 'credentials', CredentialsAuthActions.authenticateAsync],
  ['token exchange', 'token', TokenAuthActions.exchangeTokenAsync],
  ['phone confirmation', undefined, PhoneAuthActions.phoneAuthConfirmCodeAsync],
] as const)('does not restore the old session while a %s is in flight', (_name, type, login) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('lrfr', {
      l: {type: login.request.type},
      r: SessionActions.restoreSessionAsync.request(),
      f: login.failure(error),
    });
    expectObservable(run(sessionEpic, actions, createRootStateWithSession('r', 'credentials'))).toBe(
      type ? 't--r' : '---r',
      {
        t: type && SessionActions.setSessionType({type}),
        r: CredentialsAuthActions.restoreSessionAsync.request(),
      },
    );
  });
});

describe('waitForAccessTokenUpdate', () => {
  /** Runs the real session epics without a real store. */
  function startEpics(getAccessToken: () => unknown, activeSessionType?: string) {
    const actions = new Subject<UnknownAction>();
    let stop = () => {};
    runEpicMarbles(({run}) => {
      const state = createRootStateWithSession('r', activeSessionType);
      const dependencies = {sessionAdapters: {credentialsAuth: {getAccessToken}}};
      const subscriptions = [credentialsEpic, sessionEpic].map(epic =>
        run(epic, actions, state, dependencies).subscribe(action => actions.next(action)),
      );
      stop = () => subscriptions.forEach(subscription => subscription.unsubscribe());
    });
    return {store: {dispatch: ((action: UnknownAction) => actions.next(action)) as Dispatch}, stop: () => stop()};
  }

  it('returns the new token', async () => {
    const {store} = startEpics(() => of({access_token: 'new'}), 'credentials');
    await expect(waitForAccessTokenUpdate(store)).resolves.toBe('new');
  });

  it('fails if no login type is active', async () => {
    const {store} = startEpics(() => NEVER);
    await expect(waitForAccessTokenUpdate(store)).rejects.toThrow('does not support updateAccessTokenAsync');
  });

  it('fails if the epics are stopped before the response arrives', async () => {
    const {store, stop} = startEpics(() => NEVER, 'credentials');
    const token = waitForAccessTokenUpdate(store);
    stop();
    await expect(token).rejects.toThrow('interrupted');
  });

  it('ignores the response to an older update', async () => {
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
