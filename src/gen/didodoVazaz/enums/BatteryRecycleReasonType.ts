/**
 * Reasons for recycling a battery instead of repairing it. `BatteryToRecycle` types its reasons as
 * plain strings, so the compiler doesn't check them against this set.
 */
export const BatteryRecycleReasonType = {
  WATER_DAMAGE_OR_CORROSION: 'water_damage_or_corrosion',
  LOW_VOLTAGE: 'low_voltage',
  PHYSICAL_DAMAGE: 'physical_damage',
  BMS_FAILURE: 'bms_failure',
  OTHER: 'other',
} as const;
export type BatteryRecycleReasonType = (typeof BatteryRecycleReasonType)[keyof typeof BatteryRecycleReasonType];
