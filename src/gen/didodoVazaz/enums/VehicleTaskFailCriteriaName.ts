/**
 * Names the criteria by which a vehicle task counts as failed. Some concern the task itself: it
 * was a duplicate, was cancelled or was closed by an admin. Many concern the deployment: the
 * vehicle was put in the wrong place, outside a session or beyond a spot's limit. The rest cover
 * automatic deployment, manually created park tasks, a low battery charge and an open battery
 * hatch.
 */
export const VehicleTaskFailCriteriaName = {
  AUTORESOLVE: 'autoresolve',
  DUPLICATE: 'duplicate',
  VEHICLE_DEAD_STATE: 'vehicle_dead_state',
  CLOSED_BY_ADMIN: 'closed_by_admin',
  CANCELLED: 'cancelled',
  AUTODEPLOY_BY_CRON: 'autodeploy_by_cron',
  FORCE_AUTODEPLOY_BY_CRON: 'force_autodeploy_by_cron',
  VEHICLE_DEPLOYED_OUTSIDE_DEPLOYMENT_SPOT: 'vehicle_deployed_outside_deployment_spot',
  VEHICLE_DEPLOYED_OUTSIDE_PRIORITISED_DEPLOYMENT_SPOT: 'vehicle_deployed_outside_prioritised_deployment_spot',
  VEHICLE_DEPLOYED_NEARBY: 'vehicle_deployed_nearby',
  VEHICLE_DEPLOYED_OUTSIDE_DEPLOYMENT_SESSION: 'vehicle_deployed_outside_deployment_session',
  BATTERY_CHARGE_LEVEL_BELOW_EXPECTED: 'battery_charge_level_below_expected',
  VEHICLE_DEPLOYED_INSIDE_WAREHOUSE: 'vehicle_deployed_inside_warehouse',
  VEHICLE_DEPLOYED_BY_ORDER: 'vehicle_deployed_by_order',
  VEHICLE_DEPLOYED_WITH_SPOT_LIMIT_REACHED: 'vehicle_deployed_with_spot_limit_reached',
  VEHICLE_DEPLOYED_WITH_RECOMMENDED_AMOUNT_VIOLATED: 'vehicle_deployed_with_recommended_amount_violated',
  MANUAL_CREATION_PARK_TASK_DISABLED: 'manual_creation_park_task_disabled',
  MANUAL_CREATION_PARK_TASK_TIMEOUT_NOT_PASSED: 'manual_creation_park_task_timeout_not_passed',
  BATTERY_HATCH_LOCK_OPENED: 'battery_hatch_lock_opened',
} as const;
export type VehicleTaskFailCriteriaName =
  (typeof VehicleTaskFailCriteriaName)[keyof typeof VehicleTaskFailCriteriaName];
