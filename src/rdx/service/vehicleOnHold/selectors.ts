import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectOnHoldRequestSlice = (state: RootState) => state.service.vehicleOnHold.putOnHold;

export const selectIsOnHoldAvailable = (state: RootState) => selectOnHoldRequestSlice(state).isOnHoldAvailable;
export const selectIsOnHoldAvailabilityCheckInProgress = (state: RootState) =>
  selectOnHoldRequestSlice(state).availabilityCheckState === NetworkRequestState.STARTED;
export const selectOnHoldAvailabilityCheckError = (state: RootState) =>
  selectOnHoldRequestSlice(state).availabilityCheckError;
export const selectScannedVehicles = (state: RootState) => state.service.vehicleOnHold.vehiclesToChange.scannedVehicles;
export const selectFailedVehicles = (state: RootState) => selectOnHoldRequestSlice(state).failedVehicles;
export const getVehicleOnHoldRequestState = (state: RootState) => selectOnHoldRequestSlice(state).requestState;
export const vehicleOnHoldIsRequesting = (state: RootState) =>
  getVehicleOnHoldRequestState(state) === NetworkRequestState.STARTED;
export const vehicleOnHoldRequestFinished = (state: RootState) =>
  getVehicleOnHoldRequestState(state) === NetworkRequestState.SUCCESS;
export const vehicleOnHoldRequestError = (state: RootState) => selectOnHoldRequestSlice(state).requestError;
