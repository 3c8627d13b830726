import {check, type Permission, PERMISSIONS, request, requestMultiple, RESULTS} from 'react-native-permissions';

import {type Permissions, PermissionStatus} from './permissions.types';

const {ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION, BLUETOOTH_ADVERTISE, BLUETOOTH_CONNECT, BLUETOOTH_SCAN, CAMERA} =
  PERMISSIONS.ANDROID;

let isLocationBlocked = false;

async function requestLocationPermission(): Promise<string> {
  // Android pauses the app even for a request that it may not show, and the app asks again whenever it goes on.
  if (isLocationBlocked) return check(ACCESS_FINE_LOCATION);
  // Android 12 ignores a request for the fine location alone.
  const {[ACCESS_FINE_LOCATION]: status} = await requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  isLocationBlocked = status === RESULTS.BLOCKED;
  return status;
}

/** One after another; the first refusal is the answer. */
async function allowBluetooth(ask: (permission: Permission) => Promise<string>): Promise<string> {
  for (const permission of [BLUETOOTH_SCAN, BLUETOOTH_CONNECT, BLUETOOTH_ADVERTISE]) {
    const status = await ask(permission);
    // Before Android 12 they do not exist: the installation has granted all that Bluetooth needs.
    if (status !== PermissionStatus.GRANTED && status !== PermissionStatus.UNAVAILABLE) return status;
  }
  return PermissionStatus.GRANTED;
}

export const permissions: Permissions = {
  requestLocationPermission,
  checkLocationPermission: () => check(ACCESS_FINE_LOCATION),
  requestBluetoothPermission: () => allowBluetooth(request),
  checkBluetoothPermission: () => allowBluetooth(check),
  requestCameraPermission: () => request(CAMERA),
  // Android has no such consent, so it counts as given.
  requestAppTransparencyPermission: async () => PermissionStatus.GRANTED,
  isAppTransparencyTrackingGranted: async () => true,
};
