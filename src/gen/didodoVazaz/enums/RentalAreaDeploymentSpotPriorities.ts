/**
 * Priority levels of a deployment spot. They're strings, so comparing them with `<` doesn't order
 * them by urgency.
 */
export const RentalAreaDeploymentSpotPriorities = {
  HIGH: 'high',
  MEDIUM: 'medium',
  LOW: 'low',
} as const;
export type RentalAreaDeploymentSpotPriorities =
  (typeof RentalAreaDeploymentSpotPriorities)[keyof typeof RentalAreaDeploymentSpotPriorities];
