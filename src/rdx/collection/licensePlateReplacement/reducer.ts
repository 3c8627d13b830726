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
  /** License plate that the worker still has to confirm. */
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
  // The worker has already seen the replacement error on the scanner screen, but may have left that screen without
  // dismissing it. Clear it here, so that it doesn't appear again.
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
    // Another replacement may have started while the success bar was still visible. Don't reset the state of that
    // request.
    state.updateLicensePlateRequestState === SUCCESS
      ? {...state, updateLicensePlateRequestState: NOT_REQUESTED}
      : state,
  ),
]);
