/**
 * Who or what changed a battery's state: a person, a scheduled job or an external system.
 */
export const BatteryStateChangeInitiatorType = {
  ADMIN: 'admin',
  CHARGER: 'charger',
  CRON: 'cron',
  EXTERNAL_API: 'external_api',
} as const;
export type BatteryStateChangeInitiatorType =
  (typeof BatteryStateChangeInitiatorType)[keyof typeof BatteryStateChangeInitiatorType];
