/**
 * Kinds of identifier by which a vehicle can be looked up.
 */
export const VehicleHandleType = {
  ID: 'id',
  UUID: 'uuid',
  FRAME_VIN: 'frame_vin',
  COMMON: 'common',
} as const;
export type VehicleHandleType = (typeof VehicleHandleType)[keyof typeof VehicleHandleType];
