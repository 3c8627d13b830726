import {jwtDecode} from 'jwt-decode';

import {createReducer, on} from '../rdx/helpers/reducers';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionActions} from './SessionActions';
import {generateSessionId, generateSessionIdIfNeeded, type SessionIdSettings} from './sessionIds';
import type {GenericSessionState, SessionTokens, UserId} from './sessionState';

export interface GenericSessionSettings extends SessionIdSettings {
  getUserIdFromAccessToken?: (payload: object) => UserId | undefined;
}

type State = GenericSessionState;

/** A token that cannot be read means "no user id": an error thrown in a reducer would restart all epics. */
function decodeToken(accessToken: string): object | undefined {
  try {
    return jwtDecode(accessToken);
  } catch {
    return undefined;
  }
}

export function createGenericSessionReducer(settings: GenericSessionSettings) {
  const {authenticateAsync, logoutAsync, restoreSessionAsync, updateAccessTokenAsync} = CredentialsAuthActions;

  const getUserId = (accessToken: string) => {
    if (!settings.getUserIdFromAccessToken) {
      throw new Error('getUserIdFromAccessToken not set for session reducer!');
    }
    const payload = decodeToken(accessToken);
    return payload && settings.getUserIdFromAccessToken(payload);
  };

  return createReducer<State>({userActivityTimestamp: Date.now()}, [
    on(SessionActions.setSessionType, (state: State, {type}) => ({...state, activeSessionType: type})),
    on([authenticateAsync.success, restoreSessionAsync.success], (state: State, {accessToken}: SessionTokens) => {
      const userId = getUserId(accessToken);
      return {...state, userId, sessionId: generateSessionId(settings, userId), userActivityTimestamp: Date.now()};
    }),
    on(updateAccessTokenAsync.success, (state: State, {accessToken}) => ({...state, userId: getUserId(accessToken)})),
    on(authenticateAsync.failure, (state: State) => ({...state, userActivityTimestamp: Date.now()})),
    on(logoutAsync.success, ({activeSessionType}: State) => ({
      ...(activeSessionType && {activeSessionType}),
      sessionId: generateSessionId(settings),
      userActivityTimestamp: Date.now(),
    })),
    on(SessionActions.notifyUserActivityAction, (state: State) => ({
      ...state,
      sessionId: generateSessionIdIfNeeded(settings, state),
      userActivityTimestamp: Date.now(),
    })),
  ]);
}
