import {combineEpics} from 'redux-observable';
import {of} from 'rxjs';

import {permissions} from '../../platform/permissions';
import {PermissionStatus} from '../../platform/permissions.types';
import {createRequestEpic} from '../helpers/epics';
import type {RootState} from '../rootState';
import {
  checkBluetoothPermissionAction,
  checkLocationPermissionAction,
  requestAppTransparencyPermissionAction,
  requestBluetoothPermissionAction,
  requestLocationPermissionAction,
} from './actions';
import {
  selectAppTransparencyPermissionStatus,
  selectBluetoothPermissionStatus,
  selectLocationPermissionStatus,
} from './selectors';

/**
 * Requests a permission from the platform only if its status is unknown or `force` is set. Otherwise, returns the
 * stored status, so that the worker isn't asked twice.
 */
const createPermissionRequestEpic = (
  asyncAction: typeof requestLocationPermissionAction,
  selectStatus: (state: RootState) => string,
  requestFromPlatform: () => Promise<string>,
) =>
  createRequestEpic(asyncAction, (options, _dependencies, state) => {
    const status = selectStatus(state);
    const isUnknown = status === PermissionStatus.UNAVAILABLE;
    return isUnknown || options?.force ? requestFromPlatform() : of(status);
  });

const requestAppTransparencyPermissionEpic = createPermissionRequestEpic(
  requestAppTransparencyPermissionAction,
  selectAppTransparencyPermissionStatus,
  permissions.requestAppTransparencyPermission,
);
const requestBluetoothPermissionEpic = createPermissionRequestEpic(
  requestBluetoothPermissionAction,
  selectBluetoothPermissionStatus,
  permissions.requestBluetoothPermission,
);
const checkBluetoothPermissionEpic = createRequestEpic(
  checkBluetoothPermissionAction,
  permissions.checkBluetoothPermission,
);
const requestLocationPermissionEpic = createPermissionRequestEpic(
  requestLocationPermissionAction,
  selectLocationPermissionStatus,
  permissions.requestLocationPermission,
);
const checkLocationPermissionEpic = createRequestEpic(
  checkLocationPermissionAction,
  permissions.checkLocationPermission,
);

export const appPermissionsEpics = combineEpics(
  requestAppTransparencyPermissionEpic,
  requestBluetoothPermissionEpic,
  checkBluetoothPermissionEpic,
  requestLocationPermissionEpic,
  checkLocationPermissionEpic,
);
