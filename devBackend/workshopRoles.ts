import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';

/** Roles of the workers in the workshop and the warehouse. */
export const workshopRoles = [ChargerType.ADMIN, ChargerType.WAREHOUSE_MANAGER, ChargerType.MECHANIC];
