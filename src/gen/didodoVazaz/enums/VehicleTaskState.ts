/**
 * Lifecycle of a vehicle task in lowercase strings. `VehicleTaskStatus` is a different set.
 */
export const VehicleTaskState = {
  OPENED: 'opened',
  CLOSED: 'closed',
  IN_PROGRESS: 'in_progress',
  FAILED: 'failed',
} as const;
export type VehicleTaskState = (typeof VehicleTaskState)[keyof typeof VehicleTaskState];
