/**
 * Vehicle categories, independent of the specific model.
 */
export const VehicleType = {
  SCOOTER: 'scooter',
  EBIKE: 'ebike',
  MOPED: 'moped',
  CAR: 'car',
} as const;
export type VehicleType = (typeof VehicleType)[keyof typeof VehicleType];
