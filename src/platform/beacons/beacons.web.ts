import type {BeaconScanner} from './beacons.types';
import {simulatedBluetooth} from './simulatedBluetooth';

export const beacons: BeaconScanner = {
  async startBeaconsSearching() {
    simulatedBluetooth.isRanging = true;
  },
  async stopBeaconsSearching() {
    simulatedBluetooth.isRanging = false;
  },
  addBeaconsListener(callback) {
    simulatedBluetooth.beaconListeners.add(callback);
    return {remove: () => void simulatedBluetooth.beaconListeners.delete(callback)};
  },
};
