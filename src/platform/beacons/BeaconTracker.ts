import {getProximityOfDistance} from './BeaconProximity';
import type {BeaconDetails} from './beacons.types';
import type {IBeacon} from './parseIBeacon';

/** A single signal jumps by several dBm; a longer average would lag behind a walking worker. */
const AVERAGED_MS = 4000;
const SILENCE_REPORTED_MS = 10_000;

interface HeardBeacon {
  beacon: IBeacon;
  signals: {rssi: number; at: number}[];
}

const toDistance = (power: number, rssi: number) => Math.round(10 ** ((power - rssi) / 20) * 100) / 100;

/** Makes ranging events out of single advertisements. */
export class BeaconTracker {
  private readonly heard = new Map<string, HeardBeacon>();
  private reportedAt = 0;

  hear(beacon: IBeacon, rssi: number, at: number): void {
    const key = `${beacon.major}.${beacon.minor}`;
    const signals = this.heard.get(key)?.signals.filter(signal => signal.at > at - AVERAGED_MS) ?? [];
    this.heard.set(key, {beacon, signals: [...signals, {rssi, at}]});
  }

  /** All beacons of the last seconds; those that were silent since the last report have the rssi 0. */
  report(now: number): BeaconDetails[] {
    const since = this.reportedAt;
    this.reportedAt = now;
    return [...this.heard].flatMap(([key, {beacon, signals}]) => {
      const {major, minor, power} = beacon;
      const {at} = signals.at(-1)!;
      if (now - at > SILENCE_REPORTED_MS) {
        this.heard.delete(key);
        return [];
      }
      if (at <= since) return [{major, minor, rssi: 0, proximity: getProximityOfDistance(-1)}];
      const rssi = Math.round(signals.reduce((sum, signal) => sum + signal.rssi, 0) / signals.length);
      const distance = toDistance(power, rssi);
      return [{major, minor, rssi, distance, proximity: getProximityOfDistance(distance)}];
    });
  }
}
