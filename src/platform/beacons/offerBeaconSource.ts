/** A phone hears real beacons. */
export const offerBeaconSource = (): void => {};
