import {Linking} from 'react-native';

/** Opens the system's Bluetooth settings. */
export const openBluetoothSettings = (): void => void Linking.sendIntent('android.settings.BLUETOOTH_SETTINGS');
