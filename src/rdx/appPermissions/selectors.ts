import type {RootState} from '../rootState';

export const selectLocationPermissionStatus = (state: RootState) => state.appPermissions.locationPermissionStatus;
export const selectBluetoothPermissionStatus = (state: RootState) => state.appPermissions.bluetoothPermissionStatus;
export const selectAppTransparencyPermissionStatus = (state: RootState) =>
  state.appPermissions.transparencyPermissionStatus;
