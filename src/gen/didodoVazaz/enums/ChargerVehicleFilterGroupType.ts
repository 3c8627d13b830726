/**
 * IDs of the groups at the top level of the filter tree. Deeper nodes of `ChargerVehicleFilter`
 * use other IDs, which is why its `id` is a plain string.
 */
export const ChargerVehicleFilterGroupType = {
  VEHICLE_MODEL: 'vehicle_model',
  BATTERY_CHARGE: 'battery_charge',
  VEHICLE_STATE: 'vehicle_state',
  VEHICLE_TASK_TYPES: 'vehicle_task_types',
  VEHICLE_TASK_PRIORITIES: 'vehicle_task_priorities',
  VEHICLE_TASK_AVAILABILITY_TIME: 'vehicle_task_availability_time',
} as const;
export type ChargerVehicleFilterGroupType =
  (typeof ChargerVehicleFilterGroupType)[keyof typeof ChargerVehicleFilterGroupType];
