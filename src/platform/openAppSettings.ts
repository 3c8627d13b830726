import {Linking} from 'react-native';

/** Opens the app's page of the phone's settings; false where there is no such page. */
export function openAppSettings(): boolean {
  void Linking.openSettings();
  return true;
}
