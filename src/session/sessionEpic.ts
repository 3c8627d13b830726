import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {filter, map, startWith, withLatestFrom} from 'rxjs';

import type {AsyncActionCreators} from '../rdx/helpers/actions';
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
function createSessionRequestForwardingEpic<Request, Success>(
  operation: keyof CommonSessionActions,
  pick: (actions: CommonSessionActions) => AsyncActionCreators<Request, Success>,
  onUnsupported?: (error: Error, payload: Request) => void,
): AppEpic {
  const {request, failure} = pick(SessionActions);
  return (action$, state$) =>
    action$.pipe(
      ofAction(request),
      map(({payload}): UnknownAction => {
        const type = selectSessionType(state$.value);
        const actions = type && actionsBySessionType[type];
        if (actions) return (pick(actions).request as (payload: Request) => UnknownAction)(payload);
        const error = new Error(`Session type ${type} does not support ${operation} action`);
        onUnsupported?.(error, payload);
        return failure(error);
      }),
    );
}

const forwardRestoreRequestEpic = createSessionRequestForwardingEpic(
  'restoreSessionAsync',
  actions => actions.restoreSessionAsync,
);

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
  createSessionRequestForwardingEpic('logoutAsync', actions => actions.logoutAsync),
  createSessionRequestForwardingEpic(
    'updateAccessTokenAsync',
    actions => actions.updateAccessTokenAsync,
    (error, {updateId}) => accessTokenUpdateFailureHook(error, updateId),
  ),
  forwardRestoreUnlessLoggingInEpic,
  setSessionTypeEpic,
);
