import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const {STARTED, SUCCESS} = NetworkRequestState;

const selectHelmetLockSlice = (state: RootState) => state.vehicle.vehicleHelmetLock;

export const selectIsVehicleHelmetUnlockStarted = (state: RootState) =>
  selectHelmetLockSlice(state).unlockNetworkState === STARTED;
export const selectIsVehicleHelmetUnlockSuccessful = (state: RootState) =>
  selectHelmetLockSlice(state).unlockNetworkState === SUCCESS;
export const selectIsVehicleHelmetLockStarted = (state: RootState) =>
  selectHelmetLockSlice(state).lockNetworkState === STARTED;
export const selectIsVehicleHelmetLockSuccessful = (state: RootState) =>
  selectHelmetLockSlice(state).lockNetworkState === SUCCESS;
export const selectVehicleHelmetLockCode = (state: RootState) => selectHelmetLockSlice(state).lockCode;
export const selectVehicleHelmetLockError = (state: RootState) => selectHelmetLockSlice(state).error;

type OptionalUuid = string | null | undefined;

const selectCableLockRequestState = (state: RootState, uuid: OptionalUuid) =>
  state.vehicle.vehicleCableLock.lockCable[uuid ?? ''];
export const selectVehicleCableUnlockState = (state: RootState, uuid: OptionalUuid) =>
  state.vehicle.vehicleCableLock.unlockCable[uuid ?? ''];

export const selectIsVehicleCableLockStarted = (state: RootState, uuid: OptionalUuid) =>
  selectCableLockRequestState(state, uuid)?.requestState === STARTED;
export const selectIsVehicleCableLockSuccessful = (state: RootState, uuid: OptionalUuid) =>
  selectCableLockRequestState(state, uuid)?.requestState === SUCCESS;
export const selectVehicleCableLockError = (state: RootState, uuid: OptionalUuid) =>
  selectCableLockRequestState(state, uuid)?.requestError;
export const selectIsVehicleCableUnlockStarted = (state: RootState, uuid: OptionalUuid) =>
  selectVehicleCableUnlockState(state, uuid)?.requestState === STARTED;
export const selectIsVehicleCableUnlockSuccessful = (state: RootState, uuid: OptionalUuid) =>
  selectVehicleCableUnlockState(state, uuid)?.requestState === SUCCESS;
export const selectVehicleCableUnlockError = (state: RootState, uuid: OptionalUuid) =>
  selectVehicleCableUnlockState(state, uuid)?.requestError;
export const selectVehicleCableError = (state: RootState, uuid: OptionalUuid) =>
  selectVehicleCableUnlockError(state, uuid) ?? selectVehicleCableLockError(state, uuid);

export const selectVehicleTakePhotoState = (state: RootState) => state.vehicle.vehicleTakePhoto;
export const selectIsVehicleTakePhotoStarted = (state: RootState) =>
  selectVehicleTakePhotoState(state).requestState === STARTED;
export const selectIsVehicleTakePhotoSuccessful = (state: RootState) =>
  selectVehicleTakePhotoState(state).requestState === SUCCESS;
export const selectVehicleTakePhotoError = (state: RootState) => selectVehicleTakePhotoState(state).requestError;
