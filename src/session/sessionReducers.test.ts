import type {UnknownAction} from 'redux';

import {HttpResponseErrorZelvoServer} from '../http/HttpResponseErrorZelvoServer';
import {createCredentialsReducer} from './createCredentialsReducer';
import {createGenericSessionReducer} from './createGenericSessionReducer';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionActions} from './SessionActions';
import {SessionSelectors} from './SessionSelectors';
import type {CredentialsSessionState, SessionRootState} from './sessionState';

const {authenticateAsync, logoutAsync, restoreSessionAsync, updateAccessTokenAsync} = CredentialsAuthActions;

const createJwt = (payload: object) => `e30.${Buffer.from(JSON.stringify(payload)).toString('base64url')}.s`;
const {ServerResponseError, ValidationError} = HttpResponseErrorZelvoServer;
const createServerError = (code: number) => new ServerResponseError({code, message: 'REFUSED'} as never, 'url');
const createStoredError = (code: number) => ({message: 'REFUSED', response: {code, message: 'REFUSED'}});

describe('createCredentialsReducer', () => {
  const reducer = createCredentialsReducer();
  const loggedIn: CredentialsSessionState = {authRequestState: 'success', refreshToken: 'r', accessToken: 'a'};
  const networkError = new Error('HttpRequestNetworkError');
  const storedNetworkError = {message: 'HttpRequestNetworkError'};

  it.each<[string, UnknownAction, CredentialsSessionState]>([
    [
      'keeps the old tokens during a login',
      authenticateAsync.request({username: 'u', password: 'p'}),
      {...loggedIn, authRequestState: 'waiting'},
    ],
    [
      'removes both tokens after a failed login',
      authenticateAsync.failure(networkError),
      {authRequestState: 'failure', authError: storedNetworkError},
    ],
    [
      'removes only the refresh token if an update is rejected with code 210',
      updateAccessTokenAsync.failure(createServerError(210)),
      {authRequestState: 'success', accessToken: 'a'},
    ],
    [
      'removes only the refresh token if an update is rejected with code 702',
      updateAccessTokenAsync.failure(createServerError(702)),
      {authRequestState: 'success', accessToken: 'a'},
    ],
    ['changes nothing if an update fails with a network error', updateAccessTokenAsync.failure(networkError), loggedIn],
    ['changes nothing after validation errors', updateAccessTokenAsync.failure(new ValidationError([])), loggedIn],
    [
      'keeps the refresh token if a restore fails with a network error',
      restoreSessionAsync.failure(networkError),
      {authRequestState: 'failure', refreshToken: 'r', abortAuthError: storedNetworkError},
    ],
    [
      'removes both tokens if a restore is rejected',
      restoreSessionAsync.failure(createServerError(210)),
      {authRequestState: 'failure', abortAuthError: createStoredError(210)},
    ],
    ['resets the state after a logout', logoutAsync.success(), {authRequestState: 'unset'}],
  ])('%s', (_name, action, expected) => {
    expect(reducer(loggedIn, action)).toEqual(expected);
  });

  it('stores errors as plain JSON without the request', () => {
    const error = Object.assign(createServerError(1), {request: {body: {password: 'secret'}}});
    const {authError} = reducer(loggedIn, authenticateAsync.failure(error));
    expect(JSON.parse(JSON.stringify(authError))).toEqual(createStoredError(1));
  });
});

describe('createGenericSessionReducer', () => {
  const seconds = 1_700_000_000;
  const reducer = createGenericSessionReducer({
    sessionIdValiditySeconds: 3600,
    userType: 'charger',
    deviceId: 'device',
    getUserIdFromAccessToken: payload => (payload as {data?: {charger_id?: number}}).data?.charger_id,
  });
  const state = {activeSessionType: 'credentials' as const, userId: 7, sessionId: 'old', userActivityTimestamp: 0};

  beforeEach(() => jest.useFakeTimers({now: seconds * 1000 + 999}));
  afterEach(() => jest.useRealTimers());

  it.each([
    ['the user ID in the token', createJwt({data: {charger_id: 42}}), 42, `42charger${seconds}`],
    ['the device ID for user 0', createJwt({data: {charger_id: 0}}), 0, `devicecharger${seconds}`],
    ['the device ID for a token without data', createJwt({}), undefined, `devicecharger${seconds}`],
    ['the device ID for an invalid token', 'nonsense', undefined, `devicecharger${seconds}`],
  ])('creates a session ID at login from %s', (_name, accessToken, userId, sessionId) => {
    const next = reducer(state, authenticateAsync.success({refreshToken: 'r', accessToken}));
    expect(next).toMatchObject({userId, sessionId, activeSessionType: 'credentials'});
  });

  it('resets the user but not the login type after a logout', () => {
    expect(reducer(state, logoutAsync.success())).toEqual({
      activeSessionType: 'credentials',
      sessionId: `devicecharger${seconds}`,
      userActivityTimestamp: Date.now(),
    });
  });

  it.each([
    ['keeps the session ID if the last activity was less than an hour ago', 3599, 'old'],
    ['renews the session ID after an hour without activity', 3600, `7charger${seconds}`],
  ])('%s', (_name, age, sessionId) => {
    const idle = {...state, userActivityTimestamp: Date.now() - age * 1000};
    expect(reducer(idle, SessionActions.notifyUserActivityAction()).sessionId).toBe(sessionId);
  });
});

describe('SessionSelectors.selectIsUserLoggedIn', () => {
  const tokens = {refreshToken: 'r', accessToken: 'a'};
  it.each([
    ['both tokens', 'credentials', tokens, true],
    ['an empty refresh token', 'credentials', {...tokens, refreshToken: ''}, false],
    ['no access token', 'credentials', {refreshToken: 'r'}, false],
    ['no login type', undefined, tokens, false],
    ['a login type without state', 'phone', tokens, false],
  ])('handles %s', (_name, activeSessionType, record, expected) => {
    const session = {
      generic: {activeSessionType, userActivityTimestamp: 0},
      credentials: {authRequestState: 'unset', ...record},
    };
    expect(SessionSelectors.selectIsUserLoggedIn({session} as SessionRootState)).toBe(expected);
  });
});
