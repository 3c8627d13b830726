/**
 * Kinds of notification that can accompany the opening of a battery compartment during a swap.
 */
export const BatterySwapNotificationType = {
  BATTERY_RETURN_REPORT_NOTIFICATION: 'battery_return_report_notification',
} as const;
export type BatterySwapNotificationType =
  (typeof BatterySwapNotificationType)[keyof typeof BatterySwapNotificationType];
