import type {RootState} from '../../rootState';

const selectScanner = (state: RootState) => state.collection.collectionScanner;

export const getCollectionScannerError = (state: RootState) => selectScanner(state).error;
export const getIsCollectionScannerOperationInProgress = (state: RootState) =>
  selectScanner(state).isOperationInProgress;
export const getCollectionScannedUuid = (state: RootState) => selectScanner(state).scannedUuid;
export const selectIsVehicleScannedByCamera = (state: RootState) => Boolean(selectScanner(state).byScanner);
export const selectIsVehicleScannedByBluetooth = (state: RootState) => Boolean(selectScanner(state).byBluetooth);
