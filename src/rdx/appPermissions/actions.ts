import {createAsyncAction} from '../helpers/actions';

/** Forced, it asks the platform again whatever the stored status is. */
export type PermissionRequest = {force?: boolean} | void;

export const requestAppTransparencyPermissionAction = createAsyncAction<PermissionRequest, string>(
  '@att/REQUEST_APP_TRANSPARENCY_PERMISSION_REQUEST',
);
export const requestBluetoothPermissionAction = createAsyncAction<PermissionRequest, string>(
  '@ble/REQUEST_BLUETOOTH_PERMISSION_REQUEST',
);
export const requestLocationPermissionAction = createAsyncAction<PermissionRequest, string>(
  '@position/REQUEST_LOCATION_PERMISSION_REQUEST',
);
export const checkBluetoothPermissionAction = createAsyncAction<void, string>(
  '@ble/CHECK_BLUETOOTH_PERMISSION_REQUEST',
);
export const checkLocationPermissionAction = createAsyncAction<void, string>(
  '@position/CHECK_LOCATION_PERMISSION_REQUEST',
);
