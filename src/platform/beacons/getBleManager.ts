import {BleManager} from 'react-native-ble-plx';

/** `BleManager` is a singleton: its constructor always returns the same instance. */
export const getBleManager = () => new BleManager();
