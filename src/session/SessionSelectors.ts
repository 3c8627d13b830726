import {selectSessionRecord} from './selectSessionRecord';
import {selectSessionType} from './selectSessionType';
import type {SessionRootState} from './sessionState';

const selectActiveSessionRecord = (state: SessionRootState) => selectSessionRecord(state, selectSessionType(state));
const selectAccessToken = (state: SessionRootState) => selectActiveSessionRecord(state)?.accessToken;
const selectRefreshToken = (state: SessionRootState) => selectActiveSessionRecord(state)?.refreshToken;

/** Selectors for the active session. Sessions of the basic login have neither an access token nor a refresh token. */
export const SessionSelectors = {
  selectAccessToken,
  selectRefreshToken,
  selectIsUserLoggedIn: (state: SessionRootState) => !!selectAccessToken(state) && !!selectRefreshToken(state),
  selectAuthError: (state: SessionRootState) => selectActiveSessionRecord(state)?.authError,
  selectSessionId: (state: SessionRootState) => state.session.generic.sessionId,
  selectUserId: (state: SessionRootState) => state.session.generic.userId,
};
