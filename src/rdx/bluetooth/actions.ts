import {createAction} from '../helpers/actions';

export const startBluetoothStateSubscriptionAction = createAction('@bluetoothState/START_STATE_SUBSCRIPTION');
export const stopBluetoothStateSubscriptionAction = createAction('@bluetoothState/STOP_STATE_SUBSCRIPTION');
export const startBeaconsSearchingAction = createAction('@iot/START_BEACONS_SEARCHING');
export const stopBeaconsSearchingAction = createAction('@iot/STOP_BEACONS_SEARCHING');
