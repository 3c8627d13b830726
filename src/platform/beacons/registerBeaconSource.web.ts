import type {BeaconDetails} from './beacons.types';
import {browserBluetooth} from './browserBluetooth';

interface BeaconSource {
  /** The answer of all Bluetooth permission calls from then on; kept for the browser tab, as is the adapter's state. */
  setPermission(status: string): void;
  setAdapterState(state: string): void;
  /** One ranging event; nobody hears it while no search runs. */
  range(beacons: BeaconDetails[]): void;
}

declare global {
  interface Window {
    beaconSource?: BeaconSource;
  }
}

/** Lets tests and developers play the beacons that a browser cannot hear. */
export function registerBeaconSource(): void {
  window.beaconSource = {
    setPermission: browserBluetooth.setPermission,
    setAdapterState(state) {
      browserBluetooth.setAdapterState(state);
      browserBluetooth.stateListeners.forEach(listener => listener(state));
    },
    range(beacons) {
      if (browserBluetooth.isRanging) browserBluetooth.beaconListeners.forEach(listener => listener(beacons));
    },
  };
}
