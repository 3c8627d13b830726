/**
 * Who blocked a deployment spot: an admin, a scheduled job or a worker.
 */
export const DeploymentSpotBlockInitiatorType = {
  ADMIN: 'admin',
  CRON: 'cron',
  CHARGER: 'charger',
} as const;
export type DeploymentSpotBlockInitiatorType =
  (typeof DeploymentSpotBlockInitiatorType)[keyof typeof DeploymentSpotBlockInitiatorType];
