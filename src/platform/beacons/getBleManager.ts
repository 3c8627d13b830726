import {BleManager} from 'react-native-ble-plx';

/** Its constructor gives the same instance again. */
export const getBleManager = () => new BleManager();
