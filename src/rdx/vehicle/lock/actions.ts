import type {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {ErrorResponse} from '../../api/ErrorResponse';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {AppThunk} from '../../helpers/appThunk';
import {selectVehicleDetailsByUuid} from '../details/selectors';
import {isVehicleUnlocked} from '../vehicleRecords';

interface LockVehicleRequest {
  vehicleUuid: string;
  vehicleState: VehicleState;
}

interface UnlockVehicleRequest extends LockVehicleRequest {
  toPark?: boolean;
}

export type LockFailure = Error | ErrorResponse;

/** Locking and unlocking share one failure action, so reducers can't tell which of the two has failed. */
const LOCK_FAILURE_ACTION_TYPE = '@vehicleLock/FAILURE';

export const lockVehicleAsyncAction = createAsyncAction<LockVehicleRequest, void, LockFailure>(
  {request: '@vehicleLock/LOCK_START', success: '@vehicleLock/LOCK_SUCCESS', failure: LOCK_FAILURE_ACTION_TYPE},
  {failureTitle: $tk.actions.lock, perVehicle: true},
);
export const unlockVehicleAsyncAction = createAsyncAction<UnlockVehicleRequest, void, LockFailure>(
  {request: '@vehicleLock/UNLOCK_START', success: '@vehicleLock/UNLOCK_SUCCESS', failure: LOCK_FAILURE_ACTION_TYPE},
  {failureTitle: $tk.actions.unlock, perVehicle: true},
);
export const {request: lockVehicleStartAction, success: lockVehicleSuccessAction} = lockVehicleAsyncAction;
export const {request: unlockVehicleStartAction, success: unlockVehicleSuccessAction} = unlockVehicleAsyncAction;
export const lockUnlockVehicleDismissErrorAction = createAction('@vehicleLock/DISMISS_ERROR');

/** Unlocks a vehicle for a test, or locks it again. Does nothing if the vehicle's details haven't been loaded. */
export const changeVehicleLockStateAction =
  ({uuid, toPark}: {uuid?: string | null; toPark?: boolean}): AppThunk =>
  (dispatch, getState) => {
    const details = selectVehicleDetailsByUuid(getState(), uuid);
    if (!uuid || !details) return;
    const vehicle = {vehicleUuid: uuid, vehicleState: details.state};
    dispatch(
      isVehicleUnlocked(details) ? lockVehicleStartAction(vehicle) : unlockVehicleStartAction({...vehicle, toPark}),
    );
  };
