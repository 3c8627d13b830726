/**
 * Steps and results of a battery swap. Opening, still open and waiting are intermediate; the
 * others describe how the check ended.
 */
export const SwappingBatteryStatus = {
  OPENING_COMPARTMENT: 'opening_compartment',
  COMPARTMENT_STILL_OPEN: 'compartment_still_open',
  WAITING: 'waiting',
  TIMEOUT: 'timeout',
  LOW_BATTERY: 'low_battery',
  OK: 'ok',
} as const;
export type SwappingBatteryStatus = (typeof SwappingBatteryStatus)[keyof typeof SwappingBatteryStatus];
