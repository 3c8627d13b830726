import type {BeaconDetails} from './beacons.types';
import {simulatedBluetooth} from './simulatedBluetooth';

interface BeaconSimulator {
  /**
   * Sets the status that all Bluetooth permission calls return. Like the adapter state, it's stored until the browser
   * tab is closed.
   */
  setPermission(status: string): void;
  setAdapterState(state: string): void;
  /** Simulates finding these beacons. Ignored while no search is running. */
  range(beacons: BeaconDetails[]): void;
}

declare global {
  interface Window {
    beaconSource?: BeaconSimulator;
  }
}

/** Adds `window.beaconSource`, so that tests and developers can simulate beacons in the browser. */
export function registerBeaconSource(): void {
  window.beaconSource = {
    setPermission: simulatedBluetooth.setPermission,
    setAdapterState(state) {
      simulatedBluetooth.setAdapterState(state);
      simulatedBluetooth.stateListeners.forEach(listener => listener(state));
    },
    range(beacons) {
      if (simulatedBluetooth.isRanging) simulatedBluetooth.beaconListeners.forEach(listener => listener(beacons));
    },
  };
}
