/**
 * Next step after the phone number has been verified: the user is logged in, needs an additional verification or has to
 * sign up.
 */
export const ConfirmVerificationResponseType = {
  AUTH: 'auth',
  EXTRA_VERIFICATION_NEEDED: 'extra_verification_needed',
  SIGNUP_NEEDED: 'signup_needed',
} as const;
export type ConfirmVerificationResponseType =
  (typeof ConfirmVerificationResponseType)[keyof typeof ConfirmVerificationResponseType];
