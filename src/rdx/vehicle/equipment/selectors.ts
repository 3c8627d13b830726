import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const {STARTED, SUCCESS} = NetworkRequestState;

const selectHelmetLock = (state: RootState) => state.vehicle.vehicleHelmetLock;

export const selectIsVehicleHelmetUnlockStarted = (state: RootState) =>
  selectHelmetLock(state).unlockNetworkState === STARTED;
export const selectIsVehicleHelmetUnlockSuccessful = (state: RootState) =>
  selectHelmetLock(state).unlockNetworkState === SUCCESS;
export const selectIsVehicleHelmetLockStarted = (state: RootState) =>
  selectHelmetLock(state).lockNetworkState === STARTED;
export const selectIsVehicleHelmetLockSuccessful = (state: RootState) =>
  selectHelmetLock(state).lockNetworkState === SUCCESS;
export const selectVehicleHelmetLockCode = (state: RootState) => selectHelmetLock(state).lockCode;
export const selectVehicleHelmetLockError = (state: RootState) => selectHelmetLock(state).error;

type Uuid = string | null | undefined;

const selectCableLockState = (state: RootState, uuid: Uuid) => state.vehicle.vehicleCableLock.lockCable[uuid ?? ''];
export const selectVehicleCableUnlockState = (state: RootState, uuid: Uuid) =>
  state.vehicle.vehicleCableLock.unlockCable[uuid ?? ''];

export const selectIsVehicleCableLockStarted = (state: RootState, uuid: Uuid) =>
  selectCableLockState(state, uuid)?.requestState === STARTED;
export const selectIsVehicleCableLockSuccessful = (state: RootState, uuid: Uuid) =>
  selectCableLockState(state, uuid)?.requestState === SUCCESS;
export const selectVehicleCableLockError = (state: RootState, uuid: Uuid) =>
  selectCableLockState(state, uuid)?.requestError;
export const selectIsVehicleCableUnlockStarted = (state: RootState, uuid: Uuid) =>
  selectVehicleCableUnlockState(state, uuid)?.requestState === STARTED;
export const selectIsVehicleCableUnlockSuccessful = (state: RootState, uuid: Uuid) =>
  selectVehicleCableUnlockState(state, uuid)?.requestState === SUCCESS;
export const selectVehicleCableUnlockError = (state: RootState, uuid: Uuid) =>
  selectVehicleCableUnlockState(state, uuid)?.requestError;
export const selectVehicleCableError = (state: RootState, uuid: Uuid) =>
  selectVehicleCableUnlockError(state, uuid) ?? selectVehicleCableLockError(state, uuid);

export const selectVehicleTakePhotoState = (state: RootState) => state.vehicle.vehicleTakePhoto;
export const selectIsVehicleTakePhotoStarted = (state: RootState) =>
  selectVehicleTakePhotoState(state).requestState === STARTED;
export const selectIsVehicleTakePhotoSuccessful = (state: RootState) =>
  selectVehicleTakePhotoState(state).requestState === SUCCESS;
export const selectVehicleTakePhotoError = (state: RootState) => selectVehicleTakePhotoState(state).requestError;
