import {BleManager} from 'react-native-ble-plx';

/** Can be called repeatedly, because the `BleManager` constructor always returns the same instance. */
export const getBleManager = () => new BleManager();
