import type {AsyncActionCreators} from '../rdx/helpers/actions';
import {createReducer, on} from '../rdx/helpers/reducers';
import {toStoredError} from '../utils/toStoredError';
import type {CommonSessionActions} from './createCommonActions';
import {isInvalidRefreshTokenError} from './isInvalidRefreshTokenError';
import {SessionRequestState} from './SessionRequestState';
import type {CredentialsSessionState, SessionTokens} from './sessionState';

type State = CredentialsSessionState;

const withoutRefreshToken = ({refreshToken: _, ...state}: State): State => state;

/** Creates the reducer for a login type whose success action contains both the refresh token and the access token. */
export function createTokenPairReducer<Request>(
  loginAsync: AsyncActionCreators<Request, SessionTokens>,
  {logoutAsync, restoreSessionAsync, updateAccessTokenAsync}: CommonSessionActions,
) {
  const initialState: State = {authRequestState: SessionRequestState.unset};

  const handleStart = ({authError: _, abortAuthError: __, ...state}: State): State => ({
    ...state,
    authRequestState: SessionRequestState.waiting,
  });
  const handleSuccess = (_: State, {refreshToken, accessToken}: SessionTokens): State => ({
    authRequestState: SessionRequestState.success,
    refreshToken,
    accessToken,
  });

  return createReducer<State>(initialState, [
    on(loginAsync.request, handleStart),
    on(restoreSessionAsync.request, handleStart),
    on([loginAsync.success, restoreSessionAsync.success], handleSuccess),
    on(updateAccessTokenAsync.success, (state: State, {accessToken}) => ({...state, accessToken})),
    on(loginAsync.failure, (_: State, error) => ({
      authRequestState: SessionRequestState.failure,
      authError: toStoredError(error),
    })),
    on(updateAccessTokenAsync.failure, (state: State, error) =>
      isInvalidRefreshTokenError(error) ? withoutRefreshToken(state) : state,
    ),
    on(restoreSessionAsync.failure, ({accessToken: _, ...state}: State, error) => ({
      ...(isInvalidRefreshTokenError(error) ? withoutRefreshToken(state) : state),
      authRequestState: SessionRequestState.failure,
      abortAuthError: toStoredError(error),
    })),
    on(logoutAsync.success, () => initialState),
  ]);
}
