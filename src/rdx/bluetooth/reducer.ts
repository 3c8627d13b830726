import omit from 'lodash/omit';
import {combineReducers} from 'redux';

import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {createReducer, on} from '../helpers/reducers';
import {
  foundBeaconsAction,
  type FoundBeaconsPayload,
  removeStaleBeaconsAction,
  setBluetoothStateAction,
} from './actions';
import {getIotIdFromBeacon} from './beaconFunctions';

export interface StoredBeacon extends Omit<FoundBeaconsPayload, 'beacons'> {
  beacon: BeaconDetails;
}

export interface BeaconsSlice {
  /** Keyed by IoT ID. */
  beaconMap: Record<number, StoredBeacon>;
}

export interface BluetoothAdapterSlice {
  state: string;
}

export interface BluetoothSlice {
  beacons: BeaconsSlice;
  state: BluetoothAdapterSlice;
}

const beaconsReducer = createReducer<BeaconsSlice>({beaconMap: {}}, [
  on(foundBeaconsAction, ({beaconMap}, {beacons, position, lastSeen}) => ({
    beaconMap: {
      ...beaconMap,
      ...Object.fromEntries(beacons.map(beacon => [getIotIdFromBeacon(beacon), {beacon, position, lastSeen}])),
    },
  })),
  on(removeStaleBeaconsAction, ({beaconMap}, beacons) => ({
    beaconMap: omit(beaconMap, beacons.map(getIotIdFromBeacon)),
  })),
]);

const bluetoothStateReducer = createReducer<BluetoothAdapterSlice>({state: 'Unknown'}, [
  on(setBluetoothStateAction, (slice, state) => (state === slice.state ? slice : {state})),
]);

export const bluetoothReducer = combineReducers({beacons: beaconsReducer, state: bluetoothStateReducer});
