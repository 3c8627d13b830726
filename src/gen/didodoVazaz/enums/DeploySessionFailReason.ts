/**
 * Reasons for rejecting a deployment: wrong place, wrong number of vehicles, no matching task, an
 * unknown vehicle or a server error. `DeploySessionFinishResponse` uses them when the whole
 * session is rejected.
 */
export const DeploySessionFailReason = {
  DEPLOY_AMOUNT_VIOLATED: 'deploy_amount_violated',
  OUTSIDE_DEPLOYMENT_AREA: 'outside_deployment_area',
  OUTSIDE_PRIORITISED_DEPLOYMENT_AREA: 'outside_prioritised_deployment_area',
  SLOTS_LIMIT_REACHED: 'slots_limit_reached',
  INSIDE_WAREHOUSE: 'inside_warehouse_area',
  OPEN_DEPLOY_TASK_NOT_FOUND: 'open_deploy_task_not_found',
  VEHICLE_NOT_IN_CACHE: 'vehicle_not_in_cache',
  VEHICLE_NOT_FOUND: 'vehicle_not_found',
  SERVER_ERROR: 'server_error',
} as const;
export type DeploySessionFailReason = (typeof DeploySessionFailReason)[keyof typeof DeploySessionFailReason];
