import {Linking} from 'react-native';

export const openBluetoothSettings = (): void => void Linking.sendIntent('android.settings.BLUETOOTH_SETTINGS');
