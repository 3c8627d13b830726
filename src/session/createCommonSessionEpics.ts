import type {UnknownAction} from 'redux';
import {
  catchError,
  defer,
  EMPTY,
  filter,
  finalize,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  retry,
  switchMap,
  take,
  throwError,
  timer,
} from 'rxjs';

import {isResponseLost} from '../http/isResponseLost';
import type {EpicDependencies} from '../rdx/epicDependencies';
import type {AsyncActionCreators} from '../rdx/helpers/actions';
import {type AppEpic, ofAction} from '../rdx/helpers/epics';
import {accessTokenUpdateFailureHook, accessTokenUpdateSuccessHook} from './accessTokenUpdateBridge';
import type {CommonSessionActions} from './createCommonActions';
import {isInvalidRefreshTokenError, isRevokedSessionError} from './isInvalidRefreshTokenError';
import {requireTokenFromResponse} from './requireTokenFromResponse';
import {selectLoginTypeState} from './selectLoginTypeState';
import {SessionActions} from './SessionActions';
import type {RefreshTokenLoginAdapter} from './SessionAdapters';
import type {SessionRootState} from './sessionState';
import type {SessionType} from './SessionType';

const RESTORE_RETRY_DELAY_MS = 10_000;

interface CommonSessionEpicsOptions {
  type: SessionType;
  actions: CommonSessionActions;
  getAdapter(dependencies: EpicDependencies): RefreshTokenLoginAdapter;
}

/**
 * Returns functions that emit the result of a session request. Each result consists of two actions: one for the login
 * type (`own`) and one for the session as a whole (`session`).
 */
function createResultActionEmitters<Request, Success>(
  own: AsyncActionCreators<Request, Success>,
  session: AsyncActionCreators<Request, Success>,
) {
  const both = <Payload>(key: 'success' | 'failure', payload?: Payload): Observable<UnknownAction> =>
    of(...[own, session].map(creators => (creators[key] as (payload?: Payload) => UnknownAction)(payload)));
  return {
    succeed: (payload?: Success) => both('success', payload),
    fail: (error: Error) => both('failure', error),
  };
}

/**
 * Creates the epics that update the access token, restore the session and log out for one login type. They ignore a
 * response if another session has started since the request, except for a failed logout.
 */
export function createCommonSessionEpics({type, actions, getAdapter}: CommonSessionEpicsOptions) {
  const getRefreshToken = (state: SessionRootState) => selectLoginTypeState(state, type)?.refreshToken;

  const logoutEpic: AppEpic = (action$, state$, dependencies) => {
    const {succeed, fail} = createResultActionEmitters(actions.logoutAsync, SessionActions.logoutAsync);
    return action$.pipe(
      ofAction(actions.logoutAsync.request),
      switchMap(({payload: {shouldResetToken}}) => {
        if (!shouldResetToken) return succeed();
        const refreshToken = getRefreshToken(state$.value);
        if (!refreshToken) return fail(new Error('No refresh_token available'));
        const isOtherSession = () => ![undefined, refreshToken].includes(getRefreshToken(state$.value));
        return defer(() => getAdapter(dependencies).logout({refresh_token: refreshToken})).pipe(
          mergeMap(() => (isOtherSession() ? EMPTY : succeed())),
          // If the server has already ended the session, the logout counts as successful.
          catchError((error: Error) =>
            isRevokedSessionError(error) ? (isOtherSession() ? EMPTY : succeed()) : fail(error),
          ),
        );
      }),
    );
  };

  const updateAccessTokenEpic: AppEpic = (action$, state$, dependencies) => {
    const {succeed, fail} = createResultActionEmitters(
      actions.updateAccessTokenAsync,
      SessionActions.updateAccessTokenAsync,
    );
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
            return isSameSession() ? succeed({accessToken}) : EMPTY;
          }),
          catchError((error: Error) => {
            accessTokenUpdateFailureHook(error, updateId);
            return isSameSession() ? fail(error) : EMPTY;
          }),
          // If an error in another epic restarts all epics, this update is interrupted. Report that as a failure.
          // Otherwise, the HTTP request that needs the token would wait forever.
          finalize(() => accessTokenUpdateFailureHook(new Error('The access token update was interrupted'), updateId)),
        );
      }),
    );
  };

  const restoreSessionEpic: AppEpic = (action$, state$, dependencies) => {
    const {succeed, fail} = createResultActionEmitters(actions.restoreSessionAsync, SessionActions.restoreSessionAsync);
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
          map(outcome => (getRefreshToken(state$.value) === refreshToken ? outcome : EMPTY)),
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
