import {PermissionStatus} from '../../platform/permissions.types';
import {createReducer, on} from '../helpers/reducers';
import {
  checkBluetoothPermissionAction,
  checkLocationPermissionAction,
  requestAppTransparencyPermissionAction,
  requestBluetoothPermissionAction,
  requestLocationPermissionAction,
} from './actions';

/** Latest permission statuses from the platform. A status is "error" if the request for it failed. */
export interface AppPermissionsSlice {
  transparencyPermissionStatus: string;
  bluetoothPermissionStatus: string;
  locationPermissionStatus: string;
}

const initialState: AppPermissionsSlice = {
  transparencyPermissionStatus: PermissionStatus.UNAVAILABLE,
  bluetoothPermissionStatus: PermissionStatus.UNAVAILABLE,
  locationPermissionStatus: PermissionStatus.UNAVAILABLE,
};

type PermissionAsyncAction = typeof requestLocationPermissionAction | typeof checkLocationPermissionAction;

const createPermissionStatusHandlers = (field: keyof AppPermissionsSlice, ...asyncActions: PermissionAsyncAction[]) => [
  on(
    asyncActions.map(({success}) => success),
    (state: AppPermissionsSlice, status) => ({...state, [field]: status}),
  ),
  on(
    asyncActions.map(({failure}) => failure),
    (state: AppPermissionsSlice) => ({...state, [field]: PermissionStatus.ERROR}),
  ),
];

export const appPermissionsReducer = createReducer(initialState, [
  ...createPermissionStatusHandlers('transparencyPermissionStatus', requestAppTransparencyPermissionAction),
  ...createPermissionStatusHandlers(
    'bluetoothPermissionStatus',
    requestBluetoothPermissionAction,
    checkBluetoothPermissionAction,
  ),
  ...createPermissionStatusHandlers(
    'locationPermissionStatus',
    requestLocationPermissionAction,
    checkLocationPermissionAction,
  ),
]);
