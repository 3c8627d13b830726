import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectPutOnHold = (state: RootState) => state.service.vehicleOnHold.putOnHold;

export const selectIsOnHoldAvailable = (state: RootState) => selectPutOnHold(state).isOnHoldAvailable;
export const selectIsOnHoldAvailabilityCheckInProgress = (state: RootState) =>
  selectPutOnHold(state).availabilityCheckState === NetworkRequestState.STARTED;
export const selectScannedVehicles = (state: RootState) => state.service.vehicleOnHold.vehiclesToChange.scannedVehicles;
export const selectFailedVehicles = (state: RootState) => selectPutOnHold(state).failedVehicles;
export const getVehicleOnHoldRequestState = (state: RootState) => selectPutOnHold(state).requestState;
export const vehicleOnHoldIsRequesting = (state: RootState) =>
  getVehicleOnHoldRequestState(state) === NetworkRequestState.STARTED;
export const vehicleOnHoldRequestFinished = (state: RootState) =>
  getVehicleOnHoldRequestState(state) === NetworkRequestState.SUCCESS;
export const vehicleOnHoldRequestError = (state: RootState) => selectPutOnHold(state).requestError;
