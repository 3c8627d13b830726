/**
 * Whether a worker's schedule for an area is still to come, in force or inactive.
 */
export const ChargerResponsibilityAreaScheduleState = {
  PENDING: 'pending',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
} as const;
export type ChargerResponsibilityAreaScheduleState =
  (typeof ChargerResponsibilityAreaScheduleState)[keyof typeof ChargerResponsibilityAreaScheduleState];
