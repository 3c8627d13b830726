/**
 * Roles of the actors that handle vehicles and batteries. A worker can hold several at once, as in
 * `charger_roles`, and `CRON` stands for scheduled jobs rather than a person.
 */
export const ChargerType = {
  CONTRACTOR: 'contractor',
  PATROL: 'patrol',
  WAREHOUSE_MANAGER: 'warehouse_manager',
  ADMIN: 'admin',
  MECHANIC: 'mechanic',
  CRON: 'cron',
  ELECTRONIC_TECHNICIAN: 'electronic_technician',
  ADVANCED_CONTRACTOR: 'advanced_contractor',
  CITY_OFFICIAL: 'city_official',
} as const;
export type ChargerType = (typeof ChargerType)[keyof typeof ChargerType];
