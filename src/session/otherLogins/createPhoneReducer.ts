import {createReducer, on} from '../../rdx/helpers/reducers';
import {toStoredError} from '../../utils/toStoredError';
import {isInvalidRefreshTokenError} from '../isInvalidRefreshTokenError';
import type {PhoneSessionState, SessionTokens} from '../sessionState';
import {PhoneAuthActions} from './PhoneAuthActions';

type State = PhoneSessionState;

export function createPhoneReducer() {
  const {
    phoneAuthRequestCodeAsync,
    phoneAuthConfirmCodeAsync,
    phoneAuthVoiceCallAsync,
    updateAccessTokenAsync,
    logoutAsync,
    restoreSessionAsync,
  } = PhoneAuthActions;
  const initialState: State = {};

  return createReducer<State>(initialState, [
    on(phoneAuthRequestCodeAsync.success, ({authError: _, ...state}: State, {phone, verificationCodeHashToken}) => ({
      ...state,
      phone,
      verificationCodeHashToken,
    })),
    on(phoneAuthConfirmCodeAsync.success, ({verificationCodeHashToken: _, ...state}: State) => state),
    on(
      [phoneAuthConfirmCodeAsync.success, restoreSessionAsync.success],
      ({authError: _, ...state}: State, {refreshToken, accessToken}: SessionTokens) => ({
        ...state,
        refreshToken,
        accessToken,
      }),
    ),
    on(updateAccessTokenAsync.success, ({authError: _, ...state}: State, {accessToken}) => ({...state, accessToken})),
    on(
      [
        phoneAuthRequestCodeAsync.failure,
        phoneAuthVoiceCallAsync.failure,
        phoneAuthConfirmCodeAsync.failure,
        restoreSessionAsync.failure,
      ],
      (state: State, error: Error) => ({
        ...(isInvalidRefreshTokenError(error) ? initialState : state),
        authError: toStoredError(error),
      }),
    ),
    on(updateAccessTokenAsync.failure, (state: State, error) => {
      if (!isInvalidRefreshTokenError(error)) return state;
      const {refreshToken: _, ...others} = state;
      return others;
    }),
    on(logoutAsync.success, () => initialState),
  ]);
}
