/**
 * Outcome for one vehicle in a deploy session, with deployment by a user kept separate.
 */
export const DeploySessionVehicleState = {
  DEPLOYED: 'deployed',
  FAILED: 'failed',
  DEPLOYED_BY_USER: 'deployed_by_user',
} as const;
export type DeploySessionVehicleState = (typeof DeploySessionVehicleState)[keyof typeof DeploySessionVehicleState];
