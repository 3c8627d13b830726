import {BeaconProximity, getProximityFromDistance} from './BeaconProximity';
import type {BeaconDetails} from './beacons.types';
import type {IBeaconData} from './parseIBeacon';

/**
 * The signal strength is averaged over this period, because individual readings vary by several dBm. With a longer
 * period, the distance would lag behind when the worker is walking.
 */
const SIGNAL_AVERAGING_PERIOD_MS = 4000;
const BEACON_EXPIRY_MS = 10_000;

interface TrackedBeacon {
  beacon: IBeaconData;
  signals: {rssi: number; at: number}[];
}

/** Returns the distance in meters, rounded to centimeters. `power` is the signal strength at a distance of one meter. */
function estimateBeaconDistance(power: number, rssi: number) {
  const meters = 10 ** ((power - rssi) / 20);
  return Math.round(meters * 100) / 100;
}

/** Collects Bluetooth signals from beacons, and estimates the distance to each beacon. */
export class BeaconTracker {
  private readonly trackedBeacons = new Map<string, TrackedBeacon>();
  private lastReportAt = 0;

  addSignal(beacon: IBeaconData, rssi: number, at: number): void {
    const key = `${beacon.major}.${beacon.minor}`;
    const signals =
      this.trackedBeacons.get(key)?.signals.filter(signal => signal.at > at - SIGNAL_AVERAGING_PERIOD_MS) ?? [];
    this.trackedBeacons.set(key, {beacon, signals: [...signals, {rssi, at}]});
  }

  /**
   * Returns the beacons received in the last ten seconds. A beacon without a signal since the last report has an RSSI
   * of 0.
   */
  report(now: number): BeaconDetails[] {
    const previousReportAt = this.lastReportAt;
    this.lastReportAt = now;
    return [...this.trackedBeacons].flatMap(([key, {beacon, signals}]): BeaconDetails[] => {
      const {major, minor, power} = beacon;
      const lastSignalAt = signals.at(-1)!.at;
      if (now - lastSignalAt > BEACON_EXPIRY_MS) {
        this.trackedBeacons.delete(key);
        return [];
      }
      if (lastSignalAt < previousReportAt) return [{major, minor, rssi: 0, proximity: BeaconProximity.Unknown}];
      const rssi = Math.round(signals.reduce((sum, signal) => sum + signal.rssi, 0) / signals.length);
      const distance = estimateBeaconDistance(power, rssi);
      return [{major, minor, rssi, distance, proximity: getProximityFromDistance(distance)}];
    });
  }
}
