import {createAction, createAsyncAction} from '../../helpers/actions';

export const resetScannedLicensePlate = createAction('@collection/SCAN_LICENSE_PLATE_RESET');
export const scanLicensePlateDismissError = createAction('@collection/SCAN_LICENSE_PLATE_DISMISS_ERROR');
/** Extracts the license plate from the scanned text. */
export const requestLicensePlate = createAsyncAction<{licensePlate: string}, string | undefined>(
  {
    request: '@collection/GET_VEHICLE_LICENSE_PLATE_DETAILS',
    success: '@collection/GET_VEHICLE_LICENSE_PLATE_DETAILS_SUCCESS',
    failure: '@collection/GET_VEHICLE_LICENSE_PLATE_DETAILS_ERROR',
  },
  {resetOn: [resetScannedLicensePlate]},
);

/**
 * All payloads contain the vehicle's UUID, because the worker may have selected another vehicle by the time the
 * response arrives.
 */
export const updateLicensePlate = createAsyncAction<
  {vehicleUuid: string; licensePlate: string},
  {vehicleUuid: string},
  {vehicleUuid: string; error: Error}
>({
  request: '@collection/UPDATE_VEHICLE_LICENSE_PLATE_DETAILS',
  success: '@collection/UPDATE_VEHICLE_LICENSE_PLATE_DETAILS_SUCCESS',
  failure: '@collection/UPDATE_VEHICLE_LICENSE_PLATE_DETAILS_ERROR',
});
export const updateLicensePlateDismissError = createAction('@collection/UPDATE_LICENSE_PLATE_DISMISS_ERROR');
export const updateLicensePlateDismissSuccessBar = createAction('@collection/UPDATE_LICENSE_PLATE_DISMISS_SUCCESS_BAR');
