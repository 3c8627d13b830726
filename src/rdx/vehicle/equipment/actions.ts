import {createAction, createAsyncAction} from '../../helpers/actions';

interface OfVehicle {
  vehicle_uuid: string;
}

/** The code opens the helmet by hand: it is shown to the worker and stands in no log. */
export const unlockVehicleHelmetAsyncAction = createAsyncAction<OfVehicle, {helmet_lock_code: string}>(
  '@vehicleHelmetLock/UNLOCK_START',
  {title: $tk.views.ScooterMenu.unlockHelmet, perVehicle: true},
);
export const lockVehicleHelmetAsyncAction = createAsyncAction<OfVehicle>('@vehicleHelmetLock/LOCK_START', {
  title: $tk.views.ScooterMenu.lockHelmet,
  perVehicle: true,
});
/** A request that still runs goes on, for its code must not get lost. */
export const clearVehicleHelmetLockStateAction = createAction('@vehicleHelmetLock/CLEAR_STATE');

interface CableLockFailure extends OfVehicle {
  error: Error;
}

/** Both operations fail with the same action. */
const cableLockFailure = '@vehicleCableLock/LOCK_UNLOCK_FAILURE';

export const lockVehicleCableAsyncAction = createAsyncAction<OfVehicle, OfVehicle, CableLockFailure>(
  {
    request: '@vehicleCableLock/LOCK_START',
    success: '@vehicleCableLock/LOCK_SUCCESS',
    failure: cableLockFailure,
  },
  {title: $tk.views.ScooterMenu.lockCable, perVehicle: true},
);
export const unlockVehicleCableAsyncAction = createAsyncAction<OfVehicle, OfVehicle, CableLockFailure>(
  {
    request: '@vehicleCableLock/UNLOCK_START',
    success: '@vehicleCableLock/UNLOCK_SUCCESS',
    failure: cableLockFailure,
  },
  {title: $tk.views.ScooterMenu.unlockCable, perVehicle: true},
);
export const lockUnlockVehicleCableDismissErrorAction = createAction<OfVehicle>('@vehicleCableLock/DISMISS_ERROR');

export const takePhotoAsyncAction = createAsyncAction<OfVehicle, {image_url: string}>(
  '@vehicleTakePhoto/TAKE_PHOTO_START',
  {title: $tk.views.ScooterMenu.takePhoto, perVehicle: true},
);
export const takePhotoDismissErrorAction = createAction<OfVehicle>('@vehicleTakePhoto/DISMISS_ERROR');
