/**
 * Who or what caused a vehicle event. External users and external systems have separate values
 * from the service's own.
 */
export const VehicleEventInitiator = {
  ADMIN: 'admin',
  USER: 'user',
  CHARGER: 'charger',
  SYSTEM: 'system',
  CRON: 'cron',
  EXTERNAL_API: 'external_api',
  EXTERNAL_USER: 'external_user',
} as const;
export type VehicleEventInitiator = (typeof VehicleEventInitiator)[keyof typeof VehicleEventInitiator];
