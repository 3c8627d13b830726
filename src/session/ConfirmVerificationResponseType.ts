/** Next step after the code has been confirmed: none, an additional verification by the app, or a sign-up. */
export const ConfirmVerificationResponseType = {
  AUTH: 'auth',
  EXTRA_VERIFICATION_NEEDED: 'extra_verification_needed',
  SIGNUP_NEEDED: 'signup_needed',
} as const;
export type ConfirmVerificationResponseType =
  (typeof ConfirmVerificationResponseType)[keyof typeof ConfirmVerificationResponseType];
