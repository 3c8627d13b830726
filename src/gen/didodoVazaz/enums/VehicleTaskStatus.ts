/**
 * Task result as used in the statistics. The values are uppercase, so `'FAILED'` here doesn't
 * equal `'failed'` in `VehicleTaskState`.
 */
export const VehicleTaskStatus = {
  COMPLETED: 'COMPLETED',
  IN_PROGRESS: 'IN_PROGRESS',
  FAILED: 'FAILED',
} as const;
export type VehicleTaskStatus = (typeof VehicleTaskStatus)[keyof typeof VehicleTaskStatus];
