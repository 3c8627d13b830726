import {check, type Permission, PERMISSIONS, request, requestMultiple, RESULTS} from 'react-native-permissions';

import {type Permissions, PermissionStatus} from './permissions.types';

const {ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION, BLUETOOTH_ADVERTISE, BLUETOOTH_CONNECT, BLUETOOTH_SCAN, CAMERA} =
  PERMISSIONS.ANDROID;
const MAX_LOCATION_PERMISSION_REQUESTS = 2;

/** Number of location requests since the permission was last granted. */
let locationPermissionRequestCount = 0;

/**
 * Requests the location permission, but at most twice until it is granted. Android pauses the app for each request,
 * even if it shows no dialog, and the app requests the permission again whenever it resumes. Without the limit, this
 * would never end.
 */
async function requestLocationPermission(): Promise<string> {
  if (locationPermissionRequestCount >= MAX_LOCATION_PERMISSION_REQUESTS) return check(ACCESS_FINE_LOCATION);
  locationPermissionRequestCount++;
  // Android 12 ignores requests for the fine location unless they include the coarse location.
  const {[ACCESS_FINE_LOCATION]: status} = await requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  if (status === RESULTS.GRANTED) locationPermissionRequestCount = 0;
  // Try again, because the worker may have closed the dialog without answering. See `requestPermissionWithRetry`.
  return status === RESULTS.BLOCKED && locationPermissionRequestCount < MAX_LOCATION_PERMISSION_REQUESTS
    ? requestLocationPermission()
    : status;
}

/**
 * Requests a permission, and retries once if Android reports it as blocked. That can mean that the worker has denied it
 * permanently, or only that they closed the dialog without answering. If it was denied permanently, the second request
 * shows no dialog.
 */
async function requestPermissionWithRetry(permission: Permission): Promise<string> {
  const status = await request(permission);
  return status === RESULTS.BLOCKED ? request(permission) : status;
}

/**
 * Checks or requests the Bluetooth permissions one by one. Returns the first status that denies access, or `GRANTED` if
 * there is none.
 */
async function getOverallBluetoothPermissionStatus(
  getStatus: (permission: Permission) => Promise<string>,
): Promise<string> {
  for (const permission of [BLUETOOTH_SCAN, BLUETOOTH_CONNECT, BLUETOOTH_ADVERTISE]) {
    const status = await getStatus(permission);
    // Before Android 12, these permissions don't exist, so accept `UNAVAILABLE` as well. Scanning then needs the
    // location permission instead.
    if (status !== PermissionStatus.GRANTED && status !== PermissionStatus.UNAVAILABLE) return status;
  }
  return PermissionStatus.GRANTED;
}

export const permissions: Permissions = {
  requestLocationPermission,
  checkLocationPermission: () => check(ACCESS_FINE_LOCATION),
  requestBluetoothPermission: () => getOverallBluetoothPermissionStatus(requestPermissionWithRetry),
  checkBluetoothPermission: () => getOverallBluetoothPermissionStatus(check),
  requestCameraPermission: () => request(CAMERA),
  checkCameraPermission: () => check(CAMERA),
  // Android has no app tracking permission, so report it as granted.
  requestAppTransparencyPermission: async () => PermissionStatus.GRANTED,
  isAppTransparencyTrackingGranted: async () => true,
};
