import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {selectSelectedVehicleDetails} from '../../vehicle/selectors';

const selectReplacement = (state: RootState) => state.collection.licensePlateReplacement;

export const getScannedLicensePlate = (state: RootState) => selectReplacement(state).scannedPlate;
export const selectLicensePlateScannerError = (state: RootState) => selectReplacement(state).scannerError;
export const getLicensePlateReplacementError = (state: RootState) =>
  selectReplacement(state).failLicensePlateReplacement;
export const isLicensePlateDataRequesting = (state: RootState) =>
  selectReplacement(state).scannedPlateProcessingRequestState === NetworkRequestState.STARTED;
export const isLicensePlateUpdateRequesting = (state: RootState) =>
  selectReplacement(state).updateLicensePlateRequestState === NetworkRequestState.STARTED;
export const selectLicensePlateReplacementSuccessful = (state: RootState) =>
  selectReplacement(state).updateLicensePlateRequestState === NetworkRequestState.SUCCESS;

/** The plate that the selected vehicle has so far. */
export const selectScannedVehicleLicensePlate = (state: RootState) =>
  selectSelectedVehicleDetails(state)?.licence_plate || undefined;
