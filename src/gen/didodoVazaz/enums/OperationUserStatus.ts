/**
 * Account status of an operations user. A pending password reset is distinct from a block.
 */
export const OperationUserStatus = {
  ACTIVE: 'active',
  BLOCKED: 'blocked',
  PENDING_PASSWORD_RESET: 'pending_password_reset',
} as const;
export type OperationUserStatus = (typeof OperationUserStatus)[keyof typeof OperationUserStatus];
