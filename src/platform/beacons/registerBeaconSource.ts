/** Does nothing on Android, which receives real beacons. */
export const registerBeaconSource = (): void => {};
