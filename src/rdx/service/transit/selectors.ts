import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const {STARTED, SUCCESS} = NetworkRequestState;

const selectTransit = (state: RootState) => state.service.transit;

export const selectIsTransitFlowAvailable = (state: RootState) => selectTransit(state).isTransitFlowAvailable;
export const selectIsTransitFlowAvailabilityCheckInProgress = (state: RootState) =>
  selectTransit(state).availabilityCheckState === STARTED;
export const selectTransitScannedVehicles = (state: RootState) => selectTransit(state).scannedVehicles;
export const selectTransitAttemptResults = (state: RootState) => selectTransit(state).transitAttemptResultMap;
export const selectIsTransitAttemptRequestStarted = (state: RootState) =>
  selectTransit(state).transitAttemptRequestState === STARTED;
export const selectIsTransitAttemptRequestSucceeded = (state: RootState) =>
  selectTransit(state).transitAttemptRequestState === SUCCESS;
export const selectTransitAttemptRequestError = (state: RootState) => selectTransit(state).transitAttemptRequestError;
export const selectIsTransitScanVehicleRequestInProgress = (state: RootState) =>
  selectTransit(state).scanRequestState === STARTED;
export const selectTransitScanVehicleRequestResult = (state: RootState) => selectTransit(state).scanRequestResult;
export const selectTransitScanVehicleRequestError = (state: RootState) => selectTransit(state).scanRequestError;
