/**
 * Groups vehicle issues by the affected part, such as brakes, motor or lights. Cosmetic and water
 * damage share one category, and so do license plates and other regulatory items. Use the
 * constants rather than building the strings from the key names, since the two don't match in each
 * case.
 */
export const VehicleIssueCategoryId = {
  WHEELS_AND_TIRES: 'wheel_and_tires',
  BRAKES_SYSTEM: 'brakes_system',
  IOT_AND_DISPLAY: 'iot_and_display',
  CONTROLLER: 'controller',
  MOTOR: 'motor',
  BATTERY_SYSTEM: 'battery_system',
  LIGHTS_AND_REFLECTORS: 'lights_and_reflectors',
  HANDLEBAR_AND_THROTTLE: 'handlebar_and_throttle',
  MUDGUARDS: 'mudguards',
  QR_CODE: 'qr_code',
  MAIN_FRAME_AND_FORK: 'main_frame_and_fork',
  COSMETIC_DAMAGE_AND_WATER: 'cosmetic_damage_and_water',
  LICENSE_PLATE_AND_REGULATORY_ITEMS: 'license_plate_and_regulatory_items',
  SEAT: 'seat',
  PEDALS_AND_CRANKS: 'pedals_and_cranks',
  BASKET: 'basket',
} as const;
export type VehicleIssueCategoryId = (typeof VehicleIssueCategoryId)[keyof typeof VehicleIssueCategoryId];
