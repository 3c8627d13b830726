import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectPutOnHoldSlice = (state: RootState) => state.service.vehicleOnHold.putOnHold;

export const selectIsOnHoldAvailable = (state: RootState) => selectPutOnHoldSlice(state).isOnHoldAvailable;
export const selectIsOnHoldAvailabilityCheckInProgress = (state: RootState) =>
  selectPutOnHoldSlice(state).availabilityCheckState === NetworkRequestState.STARTED;
export const selectScannedVehicles = (state: RootState) => state.service.vehicleOnHold.vehiclesToChange.scannedVehicles;
export const selectFailedVehicles = (state: RootState) => selectPutOnHoldSlice(state).failedVehicles;
export const getVehicleOnHoldRequestState = (state: RootState) => selectPutOnHoldSlice(state).requestState;
export const vehicleOnHoldIsRequesting = (state: RootState) =>
  getVehicleOnHoldRequestState(state) === NetworkRequestState.STARTED;
export const vehicleOnHoldRequestFinished = (state: RootState) =>
  getVehicleOnHoldRequestState(state) === NetworkRequestState.SUCCESS;
export const vehicleOnHoldRequestError = (state: RootState) => selectPutOnHoldSlice(state).requestError;
