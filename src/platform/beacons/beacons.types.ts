/** A beacon in a ranging event. */
export interface BeaconDetails {
  major: number;
  minor: number;
  /** Signal strength in dBm, or 0 if there was no signal since the last event. */
  rssi: number;
  /** Estimated distance in meters. */
  distance?: number;
  /** Another distance estimate in meters, provided by some platforms. */
  accuracy?: number;
  /** Proximity class reported by the platform, such as "near". */
  proximity: string;
}

export interface BeaconScanner {
  /** Starts ranging all beacons with this UUID. Resolves once ranging has started. */
  startBeaconsSearching(identifier: string, uuid: string): Promise<void>;
  stopBeaconsSearching(identifier: string, uuid: string): Promise<void>;
  /** Calls `callback` for each ranging event. Events are only sent while a search is running. */
  addBeaconsListener(callback: (beacons: BeaconDetails[]) => void): {remove(): void};
}
