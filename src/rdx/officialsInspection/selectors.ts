import type {RootState} from '../rootState';

export const selectOfficialsInspectionLastScannedIdentifier = (state: RootState) =>
  state.officialsInspection.lastScannedIdentifier;
export const selectOfficialsInspectionScanError = (state: RootState) => state.officialsInspection.requestError;
