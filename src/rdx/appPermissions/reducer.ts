import {PermissionStatus} from '../../platform/permissions.types';
import {createReducer, on} from '../helpers/reducers';
import {
  checkBluetoothPermissionAction,
  checkLocationPermissionAction,
  requestAppTransparencyPermissionAction,
  requestBluetoothPermissionAction,
  requestLocationPermissionAction,
} from './actions';

/** The platform's last answers, or "error" when it could not answer. */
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

type Triple = typeof requestLocationPermissionAction | typeof checkLocationPermissionAction;

const statusHandlers = (field: keyof AppPermissionsSlice, ...triples: Triple[]) => [
  on(
    triples.map(({success}) => success),
    (state: AppPermissionsSlice, status) => ({...state, [field]: status}),
  ),
  on(
    triples.map(({failure}) => failure),
    (state: AppPermissionsSlice) => ({...state, [field]: PermissionStatus.ERROR}),
  ),
];

export const appPermissionsReducer = createReducer(initialState, [
  ...statusHandlers('transparencyPermissionStatus', requestAppTransparencyPermissionAction),
  ...statusHandlers('bluetoothPermissionStatus', requestBluetoothPermissionAction, checkBluetoothPermissionAction),
  ...statusHandlers('locationPermissionStatus', requestLocationPermissionAction, checkLocationPermissionAction),
]);
