import type {SessionRootState} from '../sessionState';

export const PhoneAuthSelectors = {
  selectPhoneNumber: (state: SessionRootState) => state.session.phone?.phone,
  selectVerificationCodeHashToken: (state: SessionRootState) => state.session.phone?.verificationCodeHashToken,
};
