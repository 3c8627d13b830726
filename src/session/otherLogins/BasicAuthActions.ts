import {createAction, createAsyncAction} from '../../rdx/helpers/actions';
import type {BasicAuthUser, ConfirmVerificationResponse, SignupResponse} from '../SessionAdapters';

interface StartVerificationPayload {
  phone: string;
  android_hash_string?: string;
  device_token?: string;
}

interface ConfirmedCodeAndPassword {
  code: string;
  password: string;
}

const requestLogin = createAsyncAction<{phone: string}, {loginResult: unknown; deviceId: string}>(
  '@quorvel/BASIC_AUTH_REQUEST_LOGIN_START',
);

const startVerificationAsync = createAsyncAction<
  StartVerificationPayload,
  {verificationResult?: {normalised_phone_number?: string}; deviceId: string}
>('@quorvel/BASIC_AUTH_START_VERIFICATION_START');

/**
 * If a new login starts while the logout request is in flight, the logout response is dropped. Otherwise, it would
 * reset the state of the new login.
 */
const logoutAsync = createAsyncAction('@quorvel/BASIC_AUTH_LOGOUT_START', {
  dropResponseOn: [requestLogin.request, startVerificationAsync.request],
});

export const BasicAuthActions = {
  phoneChanged: createAction<{normalizedPhoneNumber: string; deviceId?: string}>('@quorvel/BASIC_AUTH_PHONE_CHANGED'),
  identifyUserAbort: createAction<{shouldResetState: boolean}>('@quorvel/BASIC_AUTH_IDENTIFY_USER_ABORT'),
  requestLogin,
  startVerificationAsync,
  verifyLoginAsync: createAsyncAction<{code: string}, {verifyResponse: BasicAuthUser; deviceId: string; phone: string}>(
    '@quorvel/BASIC_AUTH_VERIFY_LOGIN_START',
  ),
  identifyUserAsync: createAsyncAction<void, BasicAuthUser>('@quorvel/BASIC_AUTH_IDENTIFY_USER_START'),
  confirmVerificationAsync: createAsyncAction<
    {code: string},
    ConfirmVerificationResponse & ConfirmedCodeAndPassword & {phone: string}
  >('@quorvel/BASIC_AUTH_CONFIRM_VERIFICATION_START'),
  signupAsyncAction: createAsyncAction<
    {registrationCode: string; email?: string},
    SignupResponse & ConfirmedCodeAndPassword
  >('@quorvel/BASIC_AUTH_SIGNUP_START'),
  logoutAsync,
  logoutAction: logoutAsync.request,
};
