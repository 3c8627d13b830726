/**
 * The activity from which a vehicle's details were opened.
 */
export const VehicleDetailsContext = {
  COLLECTION: 'collection',
  DEPLOYMENT: 'deployment',
  NAVIGATION: 'navigation',
} as const;
export type VehicleDetailsContext = (typeof VehicleDetailsContext)[keyof typeof VehicleDetailsContext];
