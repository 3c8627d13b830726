import {
  catchError,
  defer,
  filter,
  finalize,
  map,
  merge,
  mergeMap,
  of,
  retry,
  switchMap,
  take,
  throwError,
  timer,
} from 'rxjs';

import {isResponseLost} from '../http/isResponseLost';
import type {EpicDependencies} from '../rdx/epicDependencies';
import {type AppEpic, ofAction} from '../rdx/helpers/epics';
import {accessTokenUpdateFailureHook, accessTokenUpdateSuccessHook} from './accessTokenUpdateBridge';
import type {CommonSessionActions} from './createCommonActions';
import {isInvalidRefreshTokenError, isRevokedSessionError} from './isInvalidRefreshTokenError';
import {requireTokenFromResponse} from './requireTokenFromResponse';
import {selectLoginTypeState} from './selectLoginTypeState';
import {SessionActions} from './SessionActions';
import type {RefreshTokenLoginAdapter} from './SessionAdapters';
import type {SessionRootState, SessionTokens} from './sessionState';
import type {SessionType} from './SessionType';

const RESTORE_RETRY_DELAY_MS = 10_000;

interface CommonSessionEpicsOptions {
  type: SessionType;
  actions: CommonSessionActions;
  getAdapter(dependencies: EpicDependencies): RefreshTokenLoginAdapter;
}

/**
 * Creates the epics that update the access token, restore the session and log out for one login type. They ignore a
 * response if another session has started since the request, except for a failed logout.
 */
export function createCommonSessionEpics({type, actions, getAdapter}: CommonSessionEpicsOptions) {
  const getRefreshToken = (state: SessionRootState) => selectLoginTypeState(state, type)?.refreshToken;
  /** Each result is dispatched twice: for the login type and for the session as a whole. */
  const actionSets = [actions, SessionActions];

  const logoutEpic: AppEpic = (action$, state$, dependencies) => {
    const succeed = () => actionSets.map(({logoutAsync}) => logoutAsync.success());
    const fail = (error: Error) => actionSets.map(({logoutAsync}) => logoutAsync.failure(error));
    return action$.pipe(
      ofAction(actions.logoutAsync.request),
      switchMap(({payload: {shouldResetToken}}) => {
        if (!shouldResetToken) return succeed();
        const refreshToken = getRefreshToken(state$.value);
        if (!refreshToken) return fail(new Error('No refresh_token available'));
        const succeedUnlessOtherSession = () => {
          const currentToken = getRefreshToken(state$.value);
          return currentToken === undefined || currentToken === refreshToken ? succeed() : [];
        };
        return defer(() => getAdapter(dependencies).logout({refresh_token: refreshToken})).pipe(
          mergeMap(succeedUnlessOtherSession),
          // If the server has already ended the session, the logout counts as successful.
          catchError((error: Error) => (isRevokedSessionError(error) ? succeedUnlessOtherSession() : fail(error))),
        );
      }),
    );
  };

  const updateAccessTokenEpic: AppEpic = (action$, state$, dependencies) => {
    const succeed = (accessToken: string) =>
      actionSets.map(({updateAccessTokenAsync}) => updateAccessTokenAsync.success({accessToken}));
    const fail = (error: Error) => actionSets.map(({updateAccessTokenAsync}) => updateAccessTokenAsync.failure(error));
    return action$.pipe(
      ofAction(actions.updateAccessTokenAsync.request),
      switchMap(({payload: {updateId}}) => {
        const refreshToken = getRefreshToken(state$.value);
        if (!refreshToken) {
          const error = new Error('No refresh_token available');
          accessTokenUpdateFailureHook(error, updateId);
          return fail(error);
        }
        const isSameSession = () => getRefreshToken(state$.value) === refreshToken;
        return defer(() => getAdapter(dependencies).getAccessToken({refresh_token: refreshToken})).pipe(
          mergeMap(response => {
            const accessToken = requireTokenFromResponse(response, 'access_token');
            accessTokenUpdateSuccessHook(accessToken, updateId);
            return isSameSession() ? succeed(accessToken) : [];
          }),
          catchError((error: Error) => {
            accessTokenUpdateFailureHook(error, updateId);
            return isSameSession() ? fail(error) : [];
          }),
          // If an error in another epic restarts all epics, this update is interrupted. Report that as a failure.
          // Otherwise, the HTTP request that needs the token would wait forever.
          finalize(() => accessTokenUpdateFailureHook(new Error('The access token update was interrupted'), updateId)),
        );
      }),
    );
  };

  const restoreSessionEpic: AppEpic = (action$, state$, dependencies) => {
    const succeed = (tokens: SessionTokens) =>
      actionSets.map(({restoreSessionAsync}) => restoreSessionAsync.success(tokens));
    const fail = (error: Error) => actionSets.map(({restoreSessionAsync}) => restoreSessionAsync.failure(error));
    return action$.pipe(
      ofAction(actions.restoreSessionAsync.request),
      switchMap(() => {
        const refreshToken = getRefreshToken(state$.value);
        if (!refreshToken) return fail(new Error('The store holds no refresh token to restore the session with'));
        const outcome$ = defer(() => getAdapter(dependencies).getAccessToken({refresh_token: refreshToken})).pipe(
          // A failed restore logs the worker out, so only fail if the server has rejected the request.
          retry({
            delay: error => (isResponseLost(error) ? timer(RESTORE_RETRY_DELAY_MS) : throwError(() => error)),
          }),
          map(response => succeed({refreshToken, accessToken: requireTokenFromResponse(response, 'access_token')})),
          catchError((error: Error) => of(fail(error))),
          map(outcome => (getRefreshToken(state$.value) === refreshToken ? outcome : [])),
        );
        // If the server rejects the refresh token during an access token update, the token is removed from the store.
        // The result of this restore is then ignored, so report a failure here. Otherwise, the restore would never end.
        const refreshTokenRejected$ = action$.pipe(
          ofAction(actions.updateAccessTokenAsync.failure),
          filter(({payload}) => isInvalidRefreshTokenError(payload)),
          map(({payload}) => fail(payload)),
        );
        return merge(outcome$, refreshTokenRejected$).pipe(
          take(1),
          mergeMap(outcome => outcome),
        );
      }),
    );
  };

  return {logoutEpic, updateAccessTokenEpic, restoreSessionEpic};
}
