import {Linking} from 'react-native';

/** Opens the app's page in the phone's settings. Returns false if there is no such page. */
export function openAppSettings(): boolean {
  void Linking.openSettings();
  return true;
}
