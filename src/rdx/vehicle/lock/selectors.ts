import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectVehicleLock = (state: RootState) => state.vehicle.vehicleLock;

export const selectLockIsStarted = (state: RootState) =>
  selectVehicleLock(state).lockNetworkState === NetworkRequestState.STARTED;
export const selectUnlockIsStarted = (state: RootState) =>
  selectVehicleLock(state).unlockNetworkState === NetworkRequestState.STARTED;
export const selectLockUnlockVehicleError = (state: RootState) => selectVehicleLock(state).error;
