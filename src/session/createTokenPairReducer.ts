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

  return createReducer<State>(initialState, [
    on([loginAsync.request, restoreSessionAsync.request], ({authError: _, abortAuthError: __, ...state}: State) => ({
      ...state,
      authRequestState: SessionRequestState.waiting,
    })),
    on([loginAsync.success, restoreSessionAsync.success], (_: State, {refreshToken, accessToken}) => ({
      authRequestState: SessionRequestState.success,
      refreshToken,
      accessToken,
    })),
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
