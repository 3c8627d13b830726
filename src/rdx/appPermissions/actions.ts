import {createAsyncAction} from '../helpers/actions';

/** Forced, it asks the platform again whatever the stored status is. */
export type PermissionRequest = {force?: boolean} | void;

const permissionTypes = (name: string) => ({
  request: `${name}_REQUEST`,
  success: `${name}_SUCCESS`,
  failure: `${name}_FAILURE`,
});

const createRequestPermission = (name: string) => createAsyncAction<PermissionRequest, string>(permissionTypes(name));
const createCheckPermission = (name: string) => createAsyncAction<void, string>(permissionTypes(name));

export const requestAppTransparencyPermissionAction = createRequestPermission(
  '@att/REQUEST_APP_TRANSPARENCY_PERMISSION',
);
export const requestBluetoothPermissionAction = createRequestPermission('@ble/REQUEST_BLUETOOTH_PERMISSION');
export const requestLocationPermissionAction = createRequestPermission('@position/REQUEST_LOCATION_PERMISSION');
export const checkBluetoothPermissionAction = createCheckPermission('@ble/CHECK_BLUETOOTH_PERMISSION');
export const checkLocationPermissionAction = createCheckPermission('@position/CHECK_LOCATION_PERMISSION');
