export const PhoneVerificationMethod = {
  SMS: 'sms',
  VOICE: 'voice',
} as const;
export type PhoneVerificationMethod = (typeof PhoneVerificationMethod)[keyof typeof PhoneVerificationMethod];
