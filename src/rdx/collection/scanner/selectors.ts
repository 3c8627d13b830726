import type {RootState} from '../../rootState';

const selectCollectionScannerSlice = (state: RootState) => state.collection.collectionScanner;

export const getCollectionScannerError = (state: RootState) => selectCollectionScannerSlice(state).error;
export const getIsCollectionScannerOperationInProgress = (state: RootState) =>
  selectCollectionScannerSlice(state).isOperationInProgress;
export const getCollectionScannedUuid = (state: RootState) => selectCollectionScannerSlice(state).scannedUuid;
export const selectIsVehicleScannedByCamera = (state: RootState) =>
  Boolean(selectCollectionScannerSlice(state).byScanner);
export const selectIsVehicleScannedByBluetooth = (state: RootState) =>
  Boolean(selectCollectionScannerSlice(state).byBluetooth);
