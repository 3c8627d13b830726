export const PermissionMissingType = {
  /** Any one of the listed permissions is sufficient. */
  ONE_OF: 'oneOf',
  ALL: 'all',
} as const;
export type PermissionMissingType = (typeof PermissionMissingType)[keyof typeof PermissionMissingType];
