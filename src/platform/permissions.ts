import {getTrackingPermissionsAsync, requestTrackingPermissionsAsync} from 'expo-tracking-transparency';
import {check, type Permission, PERMISSIONS, request} from 'react-native-permissions';

import {PermissionStatus, type Permissions} from './permissions.types';

const {ACCESS_FINE_LOCATION, BLUETOOTH_ADVERTISE, BLUETOOTH_CONNECT, BLUETOOTH_SCAN, CAMERA} = PERMISSIONS.ANDROID;
const TRACKING_REQUEST_DELAY_MS = 500;

/** One after another; the first that is not granted is the answer. */
async function allGranted(wanted: Permission[], ask: (permission: Permission) => Promise<string>): Promise<string> {
  for (const permission of wanted) {
    const status = await ask(permission);
    if (status !== PermissionStatus.GRANTED) return status;
  }
  return PermissionStatus.GRANTED;
}

const bluetooth = [BLUETOOTH_SCAN, BLUETOOTH_CONNECT, BLUETOOTH_ADVERTISE];

export const permissions: Permissions = {
  requestLocationPermission: () => request(ACCESS_FINE_LOCATION),
  checkLocationPermission: () => check(ACCESS_FINE_LOCATION),
  requestBluetoothPermission: () => allGranted(bluetooth, request),
  checkBluetoothPermission: () => allGranted(bluetooth, check),
  requestCameraPermission: () => request(CAMERA),
  async requestAppTransparencyPermission() {
    const {status} = await getTrackingPermissionsAsync();
    if (status === PermissionStatus.GRANTED || status === PermissionStatus.DENIED) return status;
    await new Promise(resolve => setTimeout(resolve, TRACKING_REQUEST_DELAY_MS));
    return (await requestTrackingPermissionsAsync()).status;
  },
  async isAppTransparencyTrackingGranted() {
    try {
      return (await getTrackingPermissionsAsync()).status === PermissionStatus.GRANTED;
    } catch {
      return false;
    }
  },
};
