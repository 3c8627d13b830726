import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {throwApiError} from './apiError';
import type {User} from './features/users';

export const managerRoles = [ChargerType.ADMIN, ChargerType.WAREHOUSE_MANAGER];
/** Roles of the workers in the workshop and the warehouse. */
export const workshopRoles = [...managerRoles, ChargerType.MECHANIC];

export const hasRole = (user: User, roles: readonly ChargerType[]) => roles.some(role => user.roles.includes(role));

/** Throws an API error if the user has none of these roles. */
export function assertHasRole(user: User, roles: readonly ChargerType[]): void {
  if (!hasRole(user, roles)) throwApiError(1006, 'NOT_ENOUGH_PERMISSIONS', {permissions: roles, type: 'oneOf'});
}
