import {createReducer, on} from '../rdx/helpers/reducers';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {isInvalidRefreshTokenError} from './isInvalidRefreshTokenError';
import {BasicAuthActions as basic} from './otherLogins/BasicAuthActions';
import {PhoneAuthActions} from './otherLogins/PhoneAuthActions';
import {TokenAuthActions} from './otherLogins/TokenAuthActions';
import {SessionActions} from './SessionActions';
import {generateSessionId, generateSessionIdIfNeeded, type SessionIdSettings} from './sessionIds';
import type {GenericSessionState, SessionTokens, UserId} from './sessionState';
import {decodeTokenPayload} from './tokenPayload';

export interface GenericSessionSettings extends SessionIdSettings {
  getUserIdFromAccessToken?: (payload: object) => UserId | undefined;
}

type State = GenericSessionState;

const refreshTokenLoginActions = [CredentialsAuthActions, TokenAuthActions, PhoneAuthActions];

/** Actions of the basic login that count as user activity. */
const basicAuthActivityActions = [
  basic.startVerificationAsync.success,
  ...[
    basic.requestLogin,
    basic.verifyLoginAsync,
    basic.startVerificationAsync,
    basic.confirmVerificationAsync,
    basic.signupAsyncAction,
  ].flatMap(({request, failure}) => [request, failure]),
];

export function createGenericSessionReducer(settings: GenericSessionSettings) {
  const getUserId = (accessToken: string) => {
    if (!settings.getUserIdFromAccessToken) {
      throw new Error('getUserIdFromAccessToken not set for session reducer!');
    }
    const payload = decodeTokenPayload(accessToken);
    return payload && settings.getUserIdFromAccessToken(payload);
  };

  const updateActivityTimestamp = (state: State): State => ({...state, userActivityTimestamp: Date.now()});
  const startSession = (state: State, userId?: UserId): State =>
    updateActivityTimestamp({...state, userId, sessionId: generateSessionId(settings, userId)});
  const endSession = ({activeSessionType}: State): State => ({
    ...(activeSessionType && {activeSessionType}),
    sessionId: generateSessionId(settings),
    userActivityTimestamp: Date.now(),
  });

  return createReducer<State>({userActivityTimestamp: Date.now()}, [
    on(SessionActions.setSessionType, (state: State, {type}) => ({...state, activeSessionType: type})),
    on(SessionActions.notifyUserActivityAction, (state: State) =>
      updateActivityTimestamp({...state, sessionId: generateSessionIdIfNeeded(settings, state)}),
    ),

    on(
      [
        CredentialsAuthActions.authenticateAsync.success,
        TokenAuthActions.exchangeTokenAsync.success,
        PhoneAuthActions.phoneAuthConfirmCodeAsync.success,
        ...refreshTokenLoginActions.map(({restoreSessionAsync}) => restoreSessionAsync.success),
      ],
      (state: State, {accessToken}: SessionTokens) => startSession(state, getUserId(accessToken)),
    ),
    on(
      refreshTokenLoginActions.map(({updateAccessTokenAsync}) => updateAccessTokenAsync.success),
      (state: State, {accessToken}) => ({...state, userId: getUserId(accessToken)}),
    ),
    on(
      [CredentialsAuthActions.authenticateAsync.failure, TokenAuthActions.exchangeTokenAsync.failure],
      updateActivityTimestamp,
    ),
    on(
      refreshTokenLoginActions.map(({logoutAsync}) => logoutAsync.success),
      endSession,
    ),
    on(
      [
        PhoneAuthActions.phoneAuthRequestCodeAsync.failure,
        PhoneAuthActions.phoneAuthVoiceCallAsync.failure,
        PhoneAuthActions.phoneAuthConfirmCodeAsync.failure,
        PhoneAuthActions.restoreSessionAsync.failure,
      ],
      (state: State, error: Error) => {
        if (!isInvalidRefreshTokenError(error)) return state;
        const {sessionId: _, userId: __, ...others} = state;
        return updateActivityTimestamp(others);
      },
    ),

    on(basic.verifyLoginAsync.success, (state: State, {verifyResponse}) => startSession(state, verifyResponse.id)),
    on(basic.confirmVerificationAsync.success, (state: State, {auth}) => startSession(state, auth?.id)),
    on(basic.signupAsyncAction.success, (state: State, {auth}) => startSession(state, auth.id)),
    on(basic.identifyUserAsync.success, (state: State, {id}) => ({...state, userId: id})),
    on(basic.identifyUserAbort, (state: State, {shouldResetState}) =>
      shouldResetState ? endSession(state) : updateActivityTimestamp(state),
    ),
    on(basic.identifyUserAsync.failure, endSession),
    on(basic.logoutAsync.request, endSession),
    on(basicAuthActivityActions, updateActivityTimestamp),
  ]);
}
