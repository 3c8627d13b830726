/**
 * Kinds of repair work on a battery, from resets and firmware updates to replaced connectors, caps
 * and battery management systems. `ServicedBattery` takes repair IDs from the server's list as
 * plain strings, so those aren't limited to this set.
 */
export const BatteryRepairType = {
  BMS_RESET: 'bms_reset',
  FIRMWARE_UPDATE: 'firmware_update',
  LOW_VOLTAGE_REVIVAL: 'low_voltage_revival',
  LED_INDICATOR: 'led_indicator',
  FEMALE_CONNECTOR_ADJUSTMENT: 'female_connector_adjustment',
  FEMALE_CONNECTOR_REPLACEMENT: 'female_connector_replacement',
  UPPER_CAP_REPLACEMENT: 'upper_cap_replacement',
  LOWER_CAP_REPLACEMENT: 'lower_cap_replacement',
  BROKEN_NICKEL_REPAIR: 'broken_nickel_repair',
  BMS_REPLACEMENT: 'bms_replacement',
  OTHER: 'other',
} as const;
export type BatteryRepairType = (typeof BatteryRepairType)[keyof typeof BatteryRepairType];
