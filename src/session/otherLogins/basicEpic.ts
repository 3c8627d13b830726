import {combineEpics} from 'redux-observable';
import {catchError, defer, from, map, of, switchMap} from 'rxjs';

import {HttpClientError} from '../../http/HttpClientError';
import {type AppEpic, createRequestEpic, ofAction} from '../../rdx/helpers/epics';
import {randomUuid} from '../../utils/randomUuid';
import type {BasicAuthUser} from '../SessionAdapters';
import type {SessionRootState} from '../sessionState';
import {BasicAuthActions} from './BasicAuthActions';
import {BasicAuthSelectors} from './BasicAuthSelectors';
import {getSessionAdapter} from './getSessionAdapter';
import {isInternalRequestError} from './isInternalRequestError';
import {PhoneVerificationMethod} from './PhoneVerificationMethod';

const {selectAuthToken, selectDeviceId, selectPhoneNumber} = BasicAuthSelectors;

const createMissingEndpointError = (name: string) => new Error(`"${name}" endpoint is not enabled in your application`);

/**
 * Throws an error if the response has no user ID, so the request fails. Without this check, a reducer would throw
 * instead, which would restart all epics.
 */
function requireUserWithId<User extends BasicAuthUser>(user: User | null | undefined): User {
  if (!user?.id && user?.id !== 0) throw new HttpClientError.ResponseBodyParseError();
  return user;
}

/** Returns the data that the server needs to complete the current login. The device ID is also the password. */
function getSignInCredentials(state: SessionRootState, code: string | undefined, missingDataMessage: string) {
  const phone = selectPhoneNumber(state);
  const deviceId = selectDeviceId(state);
  if (!phone || !code || !deviceId) throw new Error(missingDataMessage);
  return {phone, deviceId, code};
}

const PASSWORD_MISSING_MESSAGE = 'Phone, code or password missing for verification!';

const loginEpic = createRequestEpic(BasicAuthActions.requestLogin, ({phone}, dependencies) => {
  const deviceId = randomUuid();
  return from(getSessionAdapter(dependencies, 'basicAuth').requestLogin(phone, deviceId)).pipe(
    map(loginResult => ({loginResult, deviceId})),
  );
});

const verifyAndLoginEpic = createRequestEpic(BasicAuthActions.verifyLoginAsync, (payload, dependencies, state) => {
  const {phone, deviceId, code} = getSignInCredentials(
    state,
    payload.code,
    'Phone, code or device ID missing for verification!',
  );
  return from(getSessionAdapter(dependencies, 'basicAuth').verifyLogin(phone, deviceId, code)).pipe(
    map(response => ({verifyResponse: requireUserWithId(response), deviceId, phone})),
  );
});

const startVerificationEpic = createRequestEpic(
  BasicAuthActions.startVerificationAsync,
  ({phone, android_hash_string, device_token}, dependencies) => {
    const adapter = getSessionAdapter(dependencies, 'basicAuth');
    if (!adapter.startVerification) throw createMissingEndpointError('startVerification');
    const deviceId = randomUuid();
    const {SMS} = PhoneVerificationMethod;
    return from(adapter.startVerification(phone, deviceId, SMS, android_hash_string, device_token)).pipe(
      map(verificationResult => ({verificationResult, deviceId})),
    );
  },
);

const confirmVerificationEpic = createRequestEpic(
  BasicAuthActions.confirmVerificationAsync,
  (payload, dependencies, state) => {
    const adapter = getSessionAdapter(dependencies, 'basicAuth');
    if (!adapter.confirmVerification) throw createMissingEndpointError('confirmVerification');
    const {phone, deviceId: password, code} = getSignInCredentials(state, payload.code, PASSWORD_MISSING_MESSAGE);
    return from(adapter.confirmVerification(phone, password, code)).pipe(
      map(response => ({...response, code, password, phone})),
    );
  },
);

const signupEpic = createRequestEpic(
  BasicAuthActions.signupAsyncAction,
  ({registrationCode, email}, dependencies, state) => {
    const adapter = getSessionAdapter(dependencies, 'basicAuth');
    if (!adapter.signup) throw createMissingEndpointError('signup');
    const {phone, deviceId: password, code} = getSignInCredentials(state, registrationCode, PASSWORD_MISSING_MESSAGE);
    const response$ = from(
      adapter.signup({
        phone_number: phone,
        password,
        email,
        bypass_duplicated_email_check: true,
        registration_code: code,
      }),
    );
    return response$.pipe(
      map(response => {
        if (!requireUserWithId(response?.auth).phone) throw new HttpClientError.ResponseBodyParseError();
        return {...response, password, code};
      }),
    );
  },
);

const identifyUserEpic: AppEpic = (action$, state$, dependencies) => {
  const {identifyUserAsync, identifyUserAbort} = BasicAuthActions;
  return action$.pipe(
    ofAction(identifyUserAsync.request),
    switchMap(() => {
      const phone = selectPhoneNumber(state$.value);
      const authToken = selectAuthToken(state$.value);
      if (!authToken || !phone) return of(identifyUserAbort({shouldResetState: true}));
      const fail = (error: Error) => {
        const adapter = dependencies.sessionAdapters.basicAuth;
        const isSignedOut =
          !isInternalRequestError(error) && (adapter?.shouldCallIdentifyUserFailureAction?.(error) ?? true);
        return isSignedOut ? identifyUserAsync.failure(error) : identifyUserAbort({shouldResetState: false});
      };
      return defer(() => {
        const adapter = getSessionAdapter(dependencies, 'basicAuth');
        return adapter.identifyUserByPhone(phone, selectDeviceId(state$.value) || adapter.deviceId);
      }).pipe(
        map(user => identifyUserAsync.success(requireUserWithId(user))),
        catchError((error: Error) => of(fail(error))),
        // If another session has started since the request was sent, ignore the result and only reset the request
        // state.
        map(outcome =>
          selectAuthToken(state$.value) === authToken ? outcome : identifyUserAbort({shouldResetState: false}),
        ),
      );
    }),
  );
};

const logoutEpic = createRequestEpic(BasicAuthActions.logoutAsync, (_payload, dependencies, state) => {
  const adapter = getSessionAdapter(dependencies, 'basicAuth');
  if (!adapter.logout) return of(undefined);
  return from(adapter.logout(selectPhoneNumber(state) ?? '', selectDeviceId(state) ?? '')).pipe(map(() => undefined));
});

export const basicEpic = combineEpics(
  startVerificationEpic,
  verifyAndLoginEpic,
  loginEpic,
  logoutEpic,
  identifyUserEpic,
  confirmVerificationEpic,
  signupEpic,
);
