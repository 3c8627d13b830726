import {getErrorCode, isCollectActionNotFoundCode} from '../api/ErrorResponse';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

export const selectCheckInScanInProgress = (state: RootState) =>
  state.checkIn.checkInScanNetworkState === NetworkRequestState.STARTED;
export const selectCheckInScanIsSucceeded = (state: RootState) =>
  state.checkIn.checkInScanNetworkState === NetworkRequestState.SUCCESS;
/** True if the vehicle's collection task had already been closed. The app doesn't treat this as an error. */
export const selectCheckInVehicleIsAlreadyScanned = (state: RootState) =>
  isCollectActionNotFoundCode(getErrorCode(state.checkIn.checkInScanError));
export const selectCheckInScanError = (state: RootState) =>
  selectCheckInVehicleIsAlreadyScanned(state) ? null : state.checkIn.checkInScanError;
export const selectCheckInLastScannedIdentifier = (state: RootState) => state.checkIn.checkInLastScannedIdentifier;
export const selectCheckInScanResult = (state: RootState) => state.checkIn.checkInScanResult;
export const selectCheckedInIdentifiers = (state: RootState) => state.checkIn.checkedInIdentifiers;
