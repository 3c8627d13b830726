/** A phone hears real beacons. */
export const registerBeaconSource = (): void => {};
