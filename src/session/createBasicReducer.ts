import {createReducer, on} from '../rdx/helpers/reducers';
import {toStoredError} from '../utils/toStoredError';
import {BasicAuthActions} from './BasicAuthActions';
import {generateAuthToken} from './generateAuthToken';
import {SessionRequestState} from './SessionRequestState';
import type {BasicSessionState} from './sessionState';

type State = BasicSessionState;

const removeAuthError = ({authError: _, ...state}: State): State => state;

const setAuthError = (state: State, error: Error): State => ({...state, authError: toStoredError(error)});

const handleLoginRequest = ({authToken: _, authError: __, ...state}: State, {phone}: {phone: string}): State => ({
  ...state,
  phone,
});

export function createBasicReducer() {
  const {
    phoneChanged,
    identifyUserAbort,
    requestLogin,
    startVerificationAsync,
    verifyLoginAsync,
    identifyUserAsync,
    confirmVerificationAsync,
    signupAsyncAction,
    logoutAsync,
  } = BasicAuthActions;
  const initialState: State = {
    identifyUserNetworkState: SessionRequestState.unset,
    confirmVerificationNetworkState: SessionRequestState.unset,
  };

  return createReducer<State>(initialState, [
    on(requestLogin.request, handleLoginRequest),
    on(requestLogin.success, (state: State, {deviceId}) => ({...state, deviceId})),
    on(startVerificationAsync.request, handleLoginRequest),
    on(startVerificationAsync.success, (state: State, {deviceId, verificationResult}) => ({
      ...removeAuthError(state),
      deviceId,
      phone: verificationResult?.normalised_phone_number || state.phone,
    })),
    on(verifyLoginAsync.request, removeAuthError),
    on(verifyLoginAsync.success, (state: State, {phone, deviceId}) => ({
      ...removeAuthError(state),
      authToken: generateAuthToken(phone, deviceId),
      phone,
    })),
    on(confirmVerificationAsync.request, (state: State) => ({
      ...removeAuthError(state),
      confirmVerificationNetworkState: SessionRequestState.waiting,
    })),
    on(confirmVerificationAsync.success, (state: State, {phone, password, code, auth}) => ({
      ...removeAuthError(state),
      authToken: generateAuthToken(phone, password),
      phone: auth?.phone || phone,
      code,
      confirmVerificationNetworkState: SessionRequestState.success,
    })),
    on(confirmVerificationAsync.failure, (state: State, error) => ({
      ...setAuthError(state, error),
      confirmVerificationNetworkState: SessionRequestState.failure,
    })),
    on(signupAsyncAction.request, removeAuthError),
    on(signupAsyncAction.success, (state: State, {auth, password, code}) => ({
      ...removeAuthError(state),
      authToken: generateAuthToken(auth.phone, password),
      phone: auth.phone,
      code,
    })),
    on(identifyUserAsync.request, (state: State) => ({
      ...removeAuthError(state),
      identifyUserNetworkState: SessionRequestState.waiting,
    })),
    on(identifyUserAsync.success, (state: State) => ({
      ...state,
      identifyUserNetworkState: SessionRequestState.success,
    })),
    on(identifyUserAsync.failure, (_: State, error) => ({
      ...setAuthError(initialState, error),
      identifyUserNetworkState: SessionRequestState.failure,
    })),
    on(identifyUserAbort, (state: State, {shouldResetState}) => ({
      ...(shouldResetState ? initialState : state),
      identifyUserNetworkState: SessionRequestState.unset,
    })),
    on(phoneChanged, (state: State, {normalizedPhoneNumber, deviceId = state.deviceId}) => ({
      ...state,
      deviceId,
      authToken: generateAuthToken(normalizedPhoneNumber, deviceId ?? ''),
      phone: normalizedPhoneNumber,
    })),
    on(
      [
        requestLogin.failure,
        startVerificationAsync.failure,
        verifyLoginAsync.failure,
        signupAsyncAction.failure,
        logoutAsync.failure,
      ],
      setAuthError,
    ),
    on(logoutAsync.success, () => initialState),
  ]);
}
