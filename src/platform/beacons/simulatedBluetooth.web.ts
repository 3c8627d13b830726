import {PermissionStatus} from '../permissions.types';
import type {BeaconDetails} from './beacons.types';

const PERMISSION_STORAGE_KEY = 'beaconSource.permission';
const ADAPTER_STATE_STORAGE_KEY = 'beaconSource.adapterState';

/** Simulated Bluetooth for the browser. All beacons come from `window.beaconSource`. */
export const simulatedBluetooth = {
  isRanging: false,
  beaconListeners: new Set<(beacons: BeaconDetails[]) => void>(),
  stateListeners: new Set<(state: string) => void>(),
  getPermission: () => sessionStorage.getItem(PERMISSION_STORAGE_KEY) ?? PermissionStatus.UNAVAILABLE,
  setPermission: (status: string) => sessionStorage.setItem(PERMISSION_STORAGE_KEY, status),
  getAdapterState: () => sessionStorage.getItem(ADAPTER_STATE_STORAGE_KEY) ?? 'Unknown',
  setAdapterState: (state: string) => sessionStorage.setItem(ADAPTER_STATE_STORAGE_KEY, state),
};
