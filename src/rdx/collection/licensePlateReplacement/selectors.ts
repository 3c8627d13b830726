import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {selectSelectedVehicleDetails} from '../../vehicle/selectors';

const selectLicensePlateReplacementSlice = (state: RootState) => state.collection.licensePlateReplacement;

export const getScannedLicensePlate = (state: RootState) => selectLicensePlateReplacementSlice(state).scannedPlate;
export const selectLicensePlateScannerError = (state: RootState) =>
  selectLicensePlateReplacementSlice(state).scannerError;
export const getLicensePlateReplacementError = (state: RootState) =>
  selectLicensePlateReplacementSlice(state).failLicensePlateReplacement;
export const isLicensePlateDataRequesting = (state: RootState) =>
  selectLicensePlateReplacementSlice(state).scannedPlateProcessingRequestState === NetworkRequestState.STARTED;
export const isLicensePlateUpdateRequesting = (state: RootState) =>
  selectLicensePlateReplacementSlice(state).updateLicensePlateRequestState === NetworkRequestState.STARTED;
export const selectLicensePlateReplacementSuccessful = (state: RootState) =>
  selectLicensePlateReplacementSlice(state).updateLicensePlateRequestState === NetworkRequestState.SUCCESS;

/** Current license plate of the selected vehicle. */
export const selectScannedVehicleLicensePlate = (state: RootState) =>
  selectSelectedVehicleDetails(state)?.licence_plate || undefined;
