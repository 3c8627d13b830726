import {combineEpics} from 'redux-observable';
import {filter, map, startWith, withLatestFrom} from 'rxjs';

import {type AppEpic, ofAction} from '../rdx/helpers/epics';
import {accessTokenUpdateFailureHook} from './accessTokenUpdateBridge';
import type {CommonSessionActions} from './createCommonActions';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {BasicAuthActions} from './otherLogins/BasicAuthActions';
import {PhoneAuthActions} from './otherLogins/PhoneAuthActions';
import {TokenAuthActions} from './otherLogins/TokenAuthActions';
import {selectSessionType} from './selectSessionType';
import {SessionActions} from './SessionActions';
import {SessionType} from './SessionType';

const actionsBySessionType: Partial<Record<SessionType, CommonSessionActions>> = {
  [SessionType.credentials]: CredentialsAuthActions,
  [SessionType.token]: TokenAuthActions,
  [SessionType.phone]: PhoneAuthActions,
};

/**
 * Forwards session requests to the active login type. The request fails if there is no active login type or if that
 * login type doesn't support the operation.
 */
function createSessionRequestForwardingEpic(operation: keyof CommonSessionActions): AppEpic {
  const {request, failure} = SessionActions[operation];
  return (action$, state$) =>
    action$.pipe(
      ofAction(request),
      map(action => {
        const sessionType = selectSessionType(state$.value);
        const loginTypeActions = sessionType && actionsBySessionType[sessionType];
        if (loginTypeActions) return {...action, type: loginTypeActions[operation].request.type};
        const error = new Error(`Session type ${sessionType} does not support ${operation} action`);
        if (SessionActions.updateAccessTokenAsync.request.match(action)) {
          // An HTTP request is waiting for the new token.
          accessTokenUpdateFailureHook(error, action.payload.updateId);
        }
        return failure(error);
      }),
    );
}

const forwardRestoreRequestEpic = createSessionRequestForwardingEpic('restoreSessionAsync');

const loginAsyncActions = [
  CredentialsAuthActions.authenticateAsync,
  TokenAuthActions.exchangeTokenAsync,
  PhoneAuthActions.phoneAuthConfirmCodeAsync,
];

/**
 * Ignores requests to restore the old session while a login is in flight. On a slow network, the worker may log in
 * before the app tries to restore the session at startup, and the restore would disrupt the login.
 */
const forwardRestoreUnlessLoggingInEpic: AppEpic = (action$, ...rest) => {
  const isLoggingIn$ = action$.pipe(
    ofAction(...loginAsyncActions.flatMap(({request, success, failure}) => [request, success, failure])),
    map(action => loginAsyncActions.some(({request}) => request.match(action))),
    startWith(false),
  );
  const actionsOutsideLogin$ = action$.pipe(
    withLatestFrom(isLoggingIn$),
    filter(([, isLoggingIn]) => !isLoggingIn),
    map(([action]) => action),
  );
  return forwardRestoreRequestEpic(actionsOutsideLogin$, ...rest);
};

const sessionTypeByLoginActionType = new Map<string, SessionType>([
  [CredentialsAuthActions.authenticateAsync.request.type, SessionType.credentials],
  [TokenAuthActions.exchangeTokenAsync.request.type, SessionType.token],
  [PhoneAuthActions.phoneAuthRequestCodeAsync.request.type, SessionType.phone],
  [PhoneAuthActions.phoneAuthVoiceCallAsync.request.type, SessionType.phone],
  [BasicAuthActions.requestLogin.request.type, SessionType.basic],
  [BasicAuthActions.startVerificationAsync.request.type, SessionType.basic],
]);

/** Stores the login type as soon as a login starts, so that it is known after an app restart. */
const setSessionTypeEpic: AppEpic = action$ =>
  action$.pipe(
    map(action => sessionTypeByLoginActionType.get(action.type)),
    filter(type => type !== undefined),
    map(type => SessionActions.setSessionType({type})),
  );

export const sessionEpic = combineEpics(
  createSessionRequestForwardingEpic('logoutAsync'),
  createSessionRequestForwardingEpic('updateAccessTokenAsync'),
  forwardRestoreUnlessLoggingInEpic,
  setSessionTypeEpic,
);
