import mapValues from 'lodash/mapValues';
import omit from 'lodash/omit';
import {combineReducers} from 'redux';

import {appConfig} from '../../app/config/appConfig';
import {BeaconProximity} from '../../platform/beacons/BeaconProximity';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {createReducer, on} from '../helpers/reducers';
import {
  foundBeaconsAction,
  type FoundBeaconsPayload,
  removeStaleBeaconsAction,
  setBluetoothStateAction,
  startBeaconsSearchingAction,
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

function markSignalAsLost(stored: StoredBeacon): StoredBeacon {
  const {major, minor} = stored.beacon;
  return {...stored, beacon: {major, minor, rssi: 0, proximity: BeaconProximity.Unknown}};
}

/**
 * Marks the signal as lost if the beacon was last seen more than a few seconds ago. A new search only reports beacons
 * that were detected recently, so the previous reading would otherwise stay forever.
 */
const expireBeacon = (stored: StoredBeacon): StoredBeacon =>
  Date.now() - stored.lastSeen > appConfig.lostVehicleSearch.lostSignalTimeout ? markSignalAsLost(stored) : stored;

const beaconsReducer = createReducer<BeaconsSlice>({beaconMap: {}}, [
  on(startBeaconsSearchingAction, ({beaconMap}) => ({beaconMap: mapValues(beaconMap, expireBeacon)})),
  on(setBluetoothStateAction, (slice, bluetoothState) =>
    bluetoothState === 'PoweredOff' ? {beaconMap: mapValues(slice.beaconMap, markSignalAsLost)} : slice,
  ),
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
