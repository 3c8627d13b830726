import {createReducer, on} from '../../helpers/reducers';
import {setSelectedVehicleAction} from '../../vehicle/actions';
import {
  resetScannerOperationStateAction,
  scannedVehicleOperationDoneAction,
  scannedVehicleOperationFailureAction,
  scannedVehicleOperationStartAction,
  scannedVehicleSetUuidAction,
  type VehicleLookupRequest,
} from './actions';

interface CollectionScannerSlice extends Partial<VehicleLookupRequest> {
  isOperationInProgress: boolean;
  /** Code of the vehicle that was found. Kept until the next operation starts. */
  scannedUuid?: string;
  error?: {exception: Error};
}

export const collectionScannerInitialState: CollectionScannerSlice = {isOperationInProgress: false};

export const collectionScannerReducer = createReducer(collectionScannerInitialState, [
  on(scannedVehicleOperationStartAction, (_, {vehicleHandle, byScanner, byBluetooth}) => ({
    vehicleHandle,
    byScanner,
    byBluetooth,
    isOperationInProgress: true,
  })),
  on(scannedVehicleSetUuidAction, (state, scannedUuid) => ({...state, scannedUuid})),
  on(scannedVehicleOperationDoneAction, state => ({...state, isOperationInProgress: false})),
  on(scannedVehicleOperationFailureAction, (state, exception) => ({
    ...state,
    isOperationInProgress: false,
    error: {exception},
  })),
  on(resetScannerOperationStateAction, state =>
    !state.error && (state.scannedUuid || state.byBluetooth) ? state : collectionScannerInitialState,
  ),
  // No vehicle is identified by its beacon while an error is stored. The map doesn't show these errors, so the worker
  // can't dismiss them.
  on(setSelectedVehicleAction, state => (state.byBluetooth && state.error ? collectionScannerInitialState : state)),
]);
