import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

export const selectIsOfficialsInspectionScanInProgress = (state: RootState) =>
  state.officialsInspection.requestState === NetworkRequestState.STARTED;
export const selectOfficialsInspectionLastScannedIdentifier = (state: RootState) =>
  state.officialsInspection.lastScannedIdentifier;
export const selectOfficialsInspectionScanError = (state: RootState) => state.officialsInspection.requestError;
