import {combineEpics} from 'redux-observable';
import {from, map} from 'rxjs';

import {createRequestEpic} from '../../rdx/helpers/epics';
import {createCommonSessionEpics} from '../createCommonSessionEpics';
import {fetchSessionTokens} from '../fetchSessionTokens';
import {requireTokenFromResponse} from '../requireTokenFromResponse';
import type {SessionRootState} from '../sessionState';
import {SessionType} from '../SessionType';
import {getSessionAdapter} from './getSessionAdapter';
import {PhoneAuthActions} from './PhoneAuthActions';
import {PhoneAuthSelectors} from './PhoneAuthSelectors';

const {updateAccessTokenEpic, logoutEpic, restoreSessionEpic} = createCommonSessionEpics({
  type: SessionType.phone,
  actions: PhoneAuthActions,
  getAdapter: dependencies => getSessionAdapter(dependencies, 'phoneAuth'),
});

/** Returns the phone number and hash token, which tell the server which verification code the request is about. */
function getVerificationCodeReference(state: SessionRootState, missingDataMessage: string) {
  const phone = PhoneAuthSelectors.selectPhoneNumber(state);
  const hashToken = PhoneAuthSelectors.selectVerificationCodeHashToken(state);
  if (!phone || !hashToken) throw new Error(missingDataMessage);
  return {phone, verification_code_hash_token: hashToken};
}

const phoneAuthRequestCodeEpic = createRequestEpic(PhoneAuthActions.phoneAuthRequestCodeAsync, (phone, dependencies) =>
  from(getSessionAdapter(dependencies, 'phoneAuth').startAuthentication({phone})).pipe(
    map(response => ({
      phone,
      verificationCodeHashToken: requireTokenFromResponse(response, 'verification_code_hash_token'),
    })),
  ),
);

const sendCodeThroughVoiceEpic = createRequestEpic(
  PhoneAuthActions.phoneAuthVoiceCallAsync,
  (_payload, dependencies, state) => {
    const sentCode = getVerificationCodeReference(state, 'The session state lacks the phone number or the hash code');
    return from(getSessionAdapter(dependencies, 'phoneAuth').sendCodeThroughVoice(sentCode)).pipe(map(() => undefined));
  },
);

const phoneAuthConfirmCodeEpic = createRequestEpic(
  PhoneAuthActions.phoneAuthConfirmCodeAsync,
  (code, dependencies, state) => {
    const sentCode = getVerificationCodeReference(state, 'phone or verification_code_hash_token are missing');
    const adapter = getSessionAdapter(dependencies, 'phoneAuth');
    return fetchSessionTokens(adapter.confirmAuthentication({...sentCode, verification_code: code}), adapter);
  },
);

export const phoneEpic = combineEpics(
  phoneAuthConfirmCodeEpic,
  sendCodeThroughVoiceEpic,
  phoneAuthRequestCodeEpic,
  updateAccessTokenEpic,
  logoutEpic,
  restoreSessionEpic,
);
