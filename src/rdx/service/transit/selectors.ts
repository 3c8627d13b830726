import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const {STARTED, SUCCESS} = NetworkRequestState;

const selectTransitSlice = (state: RootState) => state.service.transit;

export const selectIsTransitFlowAvailable = (state: RootState) => selectTransitSlice(state).isTransitFlowAvailable;
export const selectIsTransitFlowAvailabilityCheckInProgress = (state: RootState) =>
  selectTransitSlice(state).availabilityCheckState === STARTED;
export const selectTransitFlowAvailabilityCheckError = (state: RootState) =>
  selectTransitSlice(state).availabilityCheckError;
export const selectTransitScannedVehicles = (state: RootState) => selectTransitSlice(state).scannedVehicles;
export const selectTransitAttemptResults = (state: RootState) => selectTransitSlice(state).transitAttemptResultMap;
export const selectIsTransitAttemptRequestStarted = (state: RootState) =>
  selectTransitSlice(state).transitAttemptRequestState === STARTED;
export const selectIsTransitAttemptRequestSucceeded = (state: RootState) =>
  selectTransitSlice(state).transitAttemptRequestState === SUCCESS;
export const selectTransitAttemptRequestError = (state: RootState) =>
  selectTransitSlice(state).transitAttemptRequestError;
export const selectIsTransitScanVehicleRequestInProgress = (state: RootState) =>
  selectTransitSlice(state).scanRequestState === STARTED;
export const selectTransitScanVehicleRequestResult = (state: RootState) => selectTransitSlice(state).scanRequestResult;
export const selectTransitScanVehicleRequestError = (state: RootState) => selectTransitSlice(state).scanRequestError;
