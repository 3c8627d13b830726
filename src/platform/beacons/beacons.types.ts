/** A nearby beacon, as reported to the listeners of a search. */
export interface BeaconDetails {
  major: number;
  minor: number;
  /** Signal strength in dBm, or 0 if there was no signal since the last report. */
  rssi: number;
  /** Estimated distance in meters. */
  distance?: number;
  /** Another distance estimate in meters, provided by some platforms. */
  accuracy?: number;
  /** Proximity class reported by the platform, such as "near". */
  proximity: string;
}

export interface BeaconScanner {
  /** Starts searching for beacons with this UUID. Failed scans are retried later. */
  startBeaconsSearching(identifier: string, uuid: string): Promise<void>;
  stopBeaconsSearching(identifier: string, uuid: string): Promise<void>;
  /** While a search is running, calls `callback` regularly with all nearby beacons. */
  addBeaconsListener(callback: (beacons: BeaconDetails[]) => void): {remove(): void};
}
