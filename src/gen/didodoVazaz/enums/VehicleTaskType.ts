/**
 * Kinds of work that can be assigned for a vehicle. The statistics also use these values as object
 * keys, so changing a string changes which entry is found.
 */
export const VehicleTaskType = {
  COLLECT: 'collect',
  SEARCH: 'search',
  DEPLOY: 'deploy',
  REBALANCE: 'rebalance',
  BATTERY_SWAP: 'battery_swap',
  SAFETY_CHECK: 'safety_check',
  PARK: 'park',
  LICENCE_PLATE_REPLACEMENT: 'licence_plate_replacement',
  MISSING_HELMET: 'missing_helmet',
  ON_STREET_REPAIR: 'on_street_repair',
} as const;
export type VehicleTaskType = (typeof VehicleTaskType)[keyof typeof VehicleTaskType];
