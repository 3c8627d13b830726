import {createReducer, on} from '../../rdx/helpers/reducers';
import {toStoredError} from '../../utils/toStoredError';
import {SessionRequestState} from '../SessionRequestState';
import type {BasicSessionState} from '../sessionState';
import {BasicAuthActions} from './BasicAuthActions';
import {generateAuthToken} from './generateAuthToken';

type State = BasicSessionState;

const withoutAuthError = ({authError: _, ...state}: State): State => state;

const withAuthError = (state: State, error: Error): State => ({...state, authError: toStoredError(error)});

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
    on([requestLogin.request, startVerificationAsync.request], ({authToken: _, authError: __, ...state}, {phone}) => ({
      ...state,
      phone,
    })),
    on(requestLogin.success, (state: State, {deviceId}) => ({...state, deviceId})),
    on(startVerificationAsync.success, (state: State, {deviceId, verificationResult}) => ({
      ...withoutAuthError(state),
      deviceId,
      phone: verificationResult?.normalised_phone_number || state.phone,
    })),
    on([verifyLoginAsync.request, signupAsyncAction.request], withoutAuthError),
    on(verifyLoginAsync.success, (state: State, {phone, deviceId}) => ({
      ...withoutAuthError(state),
      authToken: generateAuthToken(phone, deviceId),
      phone,
    })),
    on(confirmVerificationAsync.request, (state: State) => ({
      ...withoutAuthError(state),
      confirmVerificationNetworkState: SessionRequestState.waiting,
    })),
    on(confirmVerificationAsync.success, (state: State, {phone, password, code, auth}) => ({
      ...withoutAuthError(state),
      authToken: generateAuthToken(phone, password),
      phone: auth?.phone || phone,
      code,
      confirmVerificationNetworkState: SessionRequestState.success,
    })),
    on(confirmVerificationAsync.failure, (state: State, error) => ({
      ...withAuthError(state, error),
      confirmVerificationNetworkState: SessionRequestState.failure,
    })),
    on(signupAsyncAction.success, (state: State, {auth, password, code}) => ({
      ...withoutAuthError(state),
      authToken: generateAuthToken(auth.phone, password),
      phone: auth.phone,
      code,
    })),
    on(identifyUserAsync.request, (state: State) => ({
      ...withoutAuthError(state),
      identifyUserNetworkState: SessionRequestState.waiting,
    })),
    on(identifyUserAsync.success, (state: State) => ({
      ...state,
      identifyUserNetworkState: SessionRequestState.success,
    })),
    on(identifyUserAsync.failure, (_: State, error) => ({
      ...withAuthError(initialState, error),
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
      withAuthError,
    ),
    on(logoutAsync.success, () => initialState),
  ]);
}
