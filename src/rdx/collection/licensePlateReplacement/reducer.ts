import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  requestLicensePlate,
  resetScannedLicensePlate,
  scanLicensePlateDismissError,
  updateLicensePlate,
  updateLicensePlateDismissError,
  updateLicensePlateDismissSuccessBar,
} from './actions';

interface LicensePlateReplacementSlice {
  /** Waits for the worker's confirmation. */
  scannedPlate?: string;
  scannedPlateProcessingRequestState: NetworkRequestState;
  updateLicensePlateRequestState: NetworkRequestState;
  scannerError?: Error;
  failLicensePlateReplacement?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

const initialState: LicensePlateReplacementSlice = {
  scannedPlateProcessingRequestState: NOT_REQUESTED,
  updateLicensePlateRequestState: NOT_REQUESTED,
};

export const licensePlateReplacementReducer = createReducer(initialState, [
  on(requestLicensePlate.request, ({scannedPlate: _plate, scannerError: _error, ...state}) => ({
    ...state,
    scannedPlateProcessingRequestState: STARTED,
  })),
  on(requestLicensePlate.success, (state, scannedPlate) => ({
    ...state,
    scannedPlate,
    scannedPlateProcessingRequestState: NOT_REQUESTED,
  })),
  on(requestLicensePlate.failure, (state, scannerError) => ({
    ...state,
    scannedPlateProcessingRequestState: ERROR,
    scannerError,
  })),
  // The error of a replacement was seen on the scanner, which may be left without a "Dismiss".
  on(
    resetScannedLicensePlate,
    ({scannedPlate: _plate, scannerError: _error, failLicensePlateReplacement: _failure, ...state}) => ({
      ...state,
      scannedPlateProcessingRequestState: NOT_REQUESTED,
      updateLicensePlateRequestState:
        state.updateLicensePlateRequestState === ERROR ? NOT_REQUESTED : state.updateLicensePlateRequestState,
    }),
  ),
  on(scanLicensePlateDismissError, ({scannerError: _, ...state}) => ({
    ...state,
    scannedPlateProcessingRequestState: NOT_REQUESTED,
  })),
  on(updateLicensePlate.request, ({failLicensePlateReplacement: _, ...state}) => ({
    ...state,
    updateLicensePlateRequestState: STARTED,
  })),
  on(updateLicensePlate.success, ({scannedPlate: _, ...state}) => ({
    ...state,
    updateLicensePlateRequestState: SUCCESS,
  })),
  on(updateLicensePlate.failure, (state, {error: failLicensePlateReplacement}) => ({
    ...state,
    updateLicensePlateRequestState: ERROR,
    failLicensePlateReplacement,
  })),
  on(updateLicensePlateDismissError, ({failLicensePlateReplacement: _, ...state}) => ({
    ...state,
    updateLicensePlateRequestState: NOT_REQUESTED,
  })),
  on(updateLicensePlateDismissSuccessBar, state =>
    // A next replacement may have begun before the bar of the last one ends.
    state.updateLicensePlateRequestState === SUCCESS
      ? {...state, updateLicensePlateRequestState: NOT_REQUESTED}
      : state,
  ),
]);
