import {Linking} from 'react-native';

/**
 * Opens the app's page in the phone's settings. Always returns true, unlike the browser version, which can't open any
 * settings.
 */
export function openAppSettings(): boolean {
  void Linking.openSettings();
  return true;
}
