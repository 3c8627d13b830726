import {selectLoginTypeState} from './selectLoginTypeState';
import {selectSessionType} from './selectSessionType';
import type {SessionRootState} from './sessionState';

const selectActiveLoginTypeState = (state: SessionRootState) => selectLoginTypeState(state, selectSessionType(state));
const selectAccessToken = (state: SessionRootState) => selectActiveLoginTypeState(state)?.accessToken;
const selectRefreshToken = (state: SessionRootState) => selectActiveLoginTypeState(state)?.refreshToken;

/**
 * Selectors for the active session. The basic login has neither an access token nor a refresh token, so
 * `selectIsUserLoggedIn` is always false for it.
 */
export const SessionSelectors = {
  selectAccessToken,
  selectRefreshToken,
  selectIsUserLoggedIn: (state: SessionRootState) => !!selectAccessToken(state) && !!selectRefreshToken(state),
  selectAuthError: (state: SessionRootState) => selectActiveLoginTypeState(state)?.authError,
  selectSessionId: (state: SessionRootState) => state.session.generic.sessionId,
  selectUserId: (state: SessionRootState) => state.session.generic.userId,
};
