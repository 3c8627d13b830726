import {createAction, createAsyncAction} from '../../helpers/actions';

interface WithVehicleUuid {
  vehicle_uuid: string;
}

/** The response contains a code for unlocking the helmet by hand. Show it to the worker, but never log it. */
export const unlockVehicleHelmetAsyncAction = createAsyncAction<WithVehicleUuid, {helmet_lock_code: string}>(
  '@vehicleHelmetLock/UNLOCK_START',
  {failureTitle: $tk.views.ScooterMenu.unlockHelmet, perVehicle: true},
);
export const lockVehicleHelmetAsyncAction = createAsyncAction<WithVehicleUuid>('@vehicleHelmetLock/LOCK_START', {
  failureTitle: $tk.views.ScooterMenu.lockHelmet,
  perVehicle: true,
});
/** Doesn't cancel a pending request, because the code in its response must not get lost. */
export const clearVehicleHelmetLockStateAction = createAction('@vehicleHelmetLock/CLEAR_STATE');

interface CableLockFailure extends WithVehicleUuid {
  error: Error;
}

/** Locking and unlocking share one failure action, so reducers can't tell which of the two has failed. */
const cableLockFailureActionType = '@vehicleCableLock/LOCK_UNLOCK_FAILURE';

export const lockVehicleCableAsyncAction = createAsyncAction<WithVehicleUuid, WithVehicleUuid, CableLockFailure>(
  {
    request: '@vehicleCableLock/LOCK_START',
    success: '@vehicleCableLock/LOCK_SUCCESS',
    failure: cableLockFailureActionType,
  },
  {failureTitle: $tk.views.ScooterMenu.lockCable, perVehicle: true},
);
export const unlockVehicleCableAsyncAction = createAsyncAction<WithVehicleUuid, WithVehicleUuid, CableLockFailure>(
  {
    request: '@vehicleCableLock/UNLOCK_START',
    success: '@vehicleCableLock/UNLOCK_SUCCESS',
    failure: cableLockFailureActionType,
  },
  {failureTitle: $tk.views.ScooterMenu.unlockCable, perVehicle: true},
);
export const lockUnlockVehicleCableDismissErrorAction = createAction<WithVehicleUuid>(
  '@vehicleCableLock/DISMISS_ERROR',
);

export const takePhotoAsyncAction = createAsyncAction<WithVehicleUuid, {image_url: string}>(
  '@vehicleTakePhoto/TAKE_PHOTO_START',
  {failureTitle: $tk.views.ScooterMenu.takePhoto, perVehicle: true},
);
export const takePhotoDismissErrorAction = createAction<WithVehicleUuid>('@vehicleTakePhoto/DISMISS_ERROR');
