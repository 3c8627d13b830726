import type {RootState} from '../../rootState';

const selectCollectionScannerSlice = (state: RootState) => state.collection.collectionScanner;

export const getCollectionScannerError = (state: RootState) => selectCollectionScannerSlice(state).error;
export const getIsCollectionScannerOperationInProgress = (state: RootState) =>
  selectCollectionScannerSlice(state).isOperationInProgress;
export const selectLookedUpVehicleHandle = (state: RootState) => selectCollectionScannerSlice(state).vehicleHandle;
export const getCollectionScannedUuid = (state: RootState) => selectCollectionScannerSlice(state).scannedUuid;
export const selectIsVehicleScannedByCamera = (state: RootState) =>
  Boolean(selectCollectionScannerSlice(state).byScanner);
export const selectIsVehicleScannedByBluetooth = (state: RootState) =>
  Boolean(selectCollectionScannerSlice(state).byBluetooth);
/** True while a scanned or typed code is looked up. A lookup by Bluetooth doesn't keep the worker from scanning. */
export const selectIsCodeLookupInProgress = (state: RootState) =>
  getIsCollectionScannerOperationInProgress(state) && !selectIsVehicleScannedByBluetooth(state);
