import {createAsyncAction} from '../helpers/actions';

/** With `force`, the permission is requested from the platform again, regardless of the stored status. */
export type PermissionRequestOptions = {force?: boolean} | void;

export const requestAppTransparencyPermissionAction = createAsyncAction<PermissionRequestOptions, string>(
  '@att/REQUEST_APP_TRANSPARENCY_PERMISSION_REQUEST',
);
export const requestBluetoothPermissionAction = createAsyncAction<PermissionRequestOptions, string>(
  '@ble/REQUEST_BLUETOOTH_PERMISSION_REQUEST',
);
export const requestLocationPermissionAction = createAsyncAction<PermissionRequestOptions, string>(
  '@position/REQUEST_LOCATION_PERMISSION_REQUEST',
);
export const checkBluetoothPermissionAction = createAsyncAction<void, string>(
  '@ble/CHECK_BLUETOOTH_PERMISSION_REQUEST',
);
export const checkLocationPermissionAction = createAsyncAction<void, string>(
  '@position/CHECK_LOCATION_PERMISSION_REQUEST',
);
