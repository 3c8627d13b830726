/**
 * Whether a user confirmed an agreement or just closed it.
 */
export const OperationUserAgreementState = {
  CLOSED: 'closed',
  CONFIRMED: 'confirmed',
} as const;
export type OperationUserAgreementState =
  (typeof OperationUserAgreementState)[keyof typeof OperationUserAgreementState];
