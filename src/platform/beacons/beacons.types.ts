/** One beacon of a ranging event. */
export interface BeaconDetails {
  major: number;
  minor: number;
  /** In dBm; 0 when the beacon gave no signal in this reading. */
  rssi: number;
  /** Estimated metres. */
  distance?: number;
  /** Another estimate that some platforms give, in metres. */
  accuracy?: number;
  /** The platform's own class of the distance. */
  proximity: string;
}

export interface BeaconScanner {
  /** Ranges all beacons that advertise the UUID; resolves when the ranging has started. */
  startBeaconsSearching(identifier: string, uuid: string): Promise<void>;
  stopBeaconsSearching(identifier: string, uuid: string): Promise<void>;
  /** Hears each ranging event, for as long as somebody ranges. */
  addBeaconsListener(callback: (beacons: BeaconDetails[]) => void): {remove(): void};
}
