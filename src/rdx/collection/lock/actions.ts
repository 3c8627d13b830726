import {createAction, createAsyncAction} from '../../helpers/actions';

interface WithVehicleUuid {
  vehicle_uuid: string;
}

/** Unlocks the vehicle for a test, or locks it again. The payload is the vehicle's UUID. */
export const changeVehicleLockStateAction = createAction<string>('@collection/CHANGE_VEHICLE_LOCK_STATE');

export const unlockForTestAsyncActions = createAsyncAction<WithVehicleUuid, WithVehicleUuid & {unlockedUntil: number}>(
  '@collection/REQUEST_UNLOCK_FOR_TEST_START',
  {failureTitle: $tk.actions.unlock, perVehicle: true},
);
export const lockAfterTestAsyncActions = createAsyncAction<WithVehicleUuid, WithVehicleUuid>(
  '@collection/REQUEST_LOCK_AFTER_TEST_START',
  {failureTitle: $tk.actions.lock, perVehicle: true},
);
export const dismissChangeVehicleLockStateErrorAction = createAction('@collection/DISMISS_VEHICLE_LOCK_STATE_ERROR');
