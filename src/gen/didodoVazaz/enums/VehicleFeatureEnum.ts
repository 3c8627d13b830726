/**
 * Optional equipment that a vehicle can carry, from accessories for the rider to an AI module.
 */
export const VehicleFeatureEnum = {
  CHILD_SEAT: 'child_seat',
  PHONE_HOLDER: 'phone_holder',
  HELMET: 'helmet',
  CABLE_LOCK: 'cable_lock',
  AI_MODULE: 'ai_module',
} as const;
export type VehicleFeatureEnum = (typeof VehicleFeatureEnum)[keyof typeof VehicleFeatureEnum];
