/**
 * Why a deployment spot is blocked: it's reserved for a worker, or it's marked as occupied.
 */
export const DeploymentSpotBlockCreateReason = {
  BLOCK_FOR_CHARGER: 'block_for_charger',
  BLOCK_AS_OCCUPIED: 'lock_as_occupied',
} as const;
export type DeploymentSpotBlockCreateReason =
  (typeof DeploymentSpotBlockCreateReason)[keyof typeof DeploymentSpotBlockCreateReason];
