import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectVehicleLockSlice = (state: RootState) => state.vehicle.vehicleLock;

export const selectLockIsStarted = (state: RootState) =>
  selectVehicleLockSlice(state).lockNetworkState === NetworkRequestState.STARTED;
export const selectUnlockIsStarted = (state: RootState) =>
  selectVehicleLockSlice(state).unlockNetworkState === NetworkRequestState.STARTED;
export const selectLockUnlockVehicleError = (state: RootState) => selectVehicleLockSlice(state).error;
