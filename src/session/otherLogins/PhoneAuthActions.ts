import {createAsyncAction} from '../../rdx/helpers/actions';
import {createCommonActions} from '../createCommonActions';
import type {SessionTokens} from '../sessionState';

export const PhoneAuthActions = {
  ...createCommonActions('PHONE_AUTH'),
  phoneAuthRequestCodeAsync: createAsyncAction<string, {phone: string; verificationCodeHashToken: string}>(
    '@quorvel/PHONE_AUTH_REQUEST_CODE',
  ),
  phoneAuthConfirmCodeAsync: createAsyncAction<string, SessionTokens>('@quorvel/PHONE_AUTH_CONFIRM_CODE'),
  phoneAuthVoiceCallAsync: createAsyncAction('@quorvel/PHONE_AUTH_VOICE_CALL'),
};
