import type {BeaconScanner} from './beacons.types';
import {browserBluetooth} from './browserBluetooth';

export const beacons: BeaconScanner = {
  async startBeaconsSearching() {
    browserBluetooth.isRanging = true;
  },
  async stopBeaconsSearching() {
    browserBluetooth.isRanging = false;
  },
  addBeaconsListener(callback) {
    browserBluetooth.beaconListeners.add(callback);
    return {remove: () => void browserBluetooth.beaconListeners.delete(callback)};
  },
};
