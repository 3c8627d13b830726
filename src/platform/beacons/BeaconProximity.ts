export const BeaconProximity = {
  Immediate: 'immediate',
  Near: 'near',
  Far: 'far',
  Unknown: 'unknown',
} as const;
export type BeaconProximity = (typeof BeaconProximity)[keyof typeof BeaconProximity];

/** Converts a distance in meters to a proximity class. A negative distance means that the distance is unknown. */
export function getProximityFromDistance(distance: number): BeaconProximity {
  if (distance < 0) return BeaconProximity.Unknown;
  if (distance < 1) return BeaconProximity.Immediate;
  return distance < 20 ? BeaconProximity.Near : BeaconProximity.Far;
}
