import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {filter, map, startWith, withLatestFrom} from 'rxjs';

import type {AsyncActionCreators} from '../rdx/helpers/actions';
import {type AppEpic, ofAction} from '../rdx/helpers/epics';
import {accessTokenUpdateFailureHook} from './accessTokenUpdateBridge';
import {BasicAuthActions} from './BasicAuthActions';
import type {CommonSessionActions} from './createCommonActions';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {PhoneAuthActions} from './PhoneAuthActions';
import {selectSessionType} from './selectSessionType';
import {SessionActions} from './SessionActions';
import {SessionType} from './SessionType';
import {TokenAuthActions} from './TokenAuthActions';

const actionsBySessionType: Partial<Record<SessionType, CommonSessionActions>> = {
  [SessionType.credentials]: CredentialsAuthActions,
  [SessionType.token]: TokenAuthActions,
  [SessionType.phone]: PhoneAuthActions,
};

/** Hands a session-level request on to the active login type, or fails it when there is none for it. */
function createRoutingEpic<Request, Success>(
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

const routeRestoreEpic = createRoutingEpic('restoreSessionAsync', actions => actions.restoreSessionAsync);

const loginAsyncActions = [
  CredentialsAuthActions.authenticateAsync,
  TokenAuthActions.exchangeTokenAsync,
  PhoneAuthActions.phoneAuthConfirmCodeAsync,
];

/** On a slow network a worker may sign in before the start-up asks for the old session, which would end the login's waiting. */
const restoreUnlessLoggingInEpic: AppEpic = (action$, ...rest) => {
  const isLoggingIn$ = action$.pipe(
    filter(({type}) =>
      loginAsyncActions.some(({request, success, failure}) =>
        [request, success, failure].some(step => step.type === type),
      ),
    ),
    map(action => loginAsyncActions.some(({request}) => request.match(action))),
    startWith(false),
  );
  const actionsOutsideLogin$ = action$.pipe(
    withLatestFrom(isLoggingIn$),
    filter(([, isLoggingIn]) => !isLoggingIn),
    map(([action]) => action),
  );
  return routeRestoreEpic(actionsOutsideLogin$, ...rest);
};

const sessionTypeByRequest = new Map<string, SessionType>([
  [CredentialsAuthActions.authenticateAsync.request.type, SessionType.credentials],
  [TokenAuthActions.exchangeTokenAsync.request.type, SessionType.token],
  [PhoneAuthActions.phoneAuthRequestCodeAsync.request.type, SessionType.phone],
  [PhoneAuthActions.phoneAuthVoiceCallAsync.request.type, SessionType.phone],
  [BasicAuthActions.requestLogin.request.type, SessionType.basic],
  [BasicAuthActions.startVerificationAsync.request.type, SessionType.basic],
]);

/** Remembers the login type as soon as a login is asked for, so that a restart finds it. */
const setSessionTypeEpic: AppEpic = action$ =>
  action$.pipe(
    map(action => sessionTypeByRequest.get(action.type)),
    filter(type => type !== undefined),
    map(type => SessionActions.setSessionType({type})),
  );

export const sessionEpic = combineEpics(
  createRoutingEpic('logoutAsync', actions => actions.logoutAsync),
  createRoutingEpic(
    'updateAccessTokenAsync',
    actions => actions.updateAccessTokenAsync,
    (error, {updateId}) => accessTokenUpdateFailureHook(error, updateId),
  ),
  restoreUnlessLoggingInEpic,
  setSessionTypeEpic,
);
