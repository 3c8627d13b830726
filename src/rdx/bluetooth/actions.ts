import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {createAction} from '../helpers/actions';
import type {PositionData} from '../position/PositionData';

export const startBluetoothStateSubscriptionAction = createAction('@bluetoothState/START_STATE_SUBSCRIPTION');
export const stopBluetoothStateSubscriptionAction = createAction('@bluetoothState/STOP_STATE_SUBSCRIPTION');
export const setBluetoothStateAction = createAction<string>('@bluetoothState/SET_STATE');

export interface FoundBeaconsPayload {
  beacons: BeaconDetails[];
  /** Worker's position when the beacons were found. */
  position: PositionData | null;
  /** Unix timestamp in milliseconds. */
  lastSeen: number;
}

export const startBeaconsSearchingAction = createAction('@iot/START_BEACONS_SEARCHING');
export const stopBeaconsSearchingAction = createAction('@iot/STOP_BEACONS_SEARCHING');
/**
 * Dispatch this before `foundBeaconsAction`. Logging compares the new readings with the stored ones, and
 * `foundBeaconsAction` replaces the stored ones.
 */
export const logDetectedBeaconsAction = createAction<BeaconDetails[]>('@iot/LOG_DETECTED_BEACONS');
export const foundBeaconsAction = createAction<FoundBeaconsPayload>('@iot/FOUND_BEACONS');
export const removeStaleBeaconsAction = createAction<BeaconDetails[]>('@iot/REMOVE_STALE_BEACONS');
