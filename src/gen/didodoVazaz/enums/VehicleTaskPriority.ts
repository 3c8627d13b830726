/**
 * Priority of a task as a number that grows with urgency, so values can be compared and sorted
 * directly. `LOW` is 0 and therefore falsy; check for `undefined` to detect a missing priority.
 */
export const VehicleTaskPriority = {
  LOW: 0,
  NORMAL: 1,
  HIGH: 2,
  CRITICAL: 3,
} as const;
export type VehicleTaskPriority = (typeof VehicleTaskPriority)[keyof typeof VehicleTaskPriority];
