import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {makeVehicleHandleForUuid, serializeVehicleHandle} from '../vehicleHandles';
import {findVehicleIdByHandleKey} from './reducer';

const selectVehicleDetailsSlice = (state: RootState) => state.vehicle.details;

export const selectVehicleDetailsByIdentifierMap = (state: RootState) =>
  selectVehicleDetailsSlice(state).detailsByIdentifierMap;
export const selectVehicleDetailsHandleReferenceMap = (state: RootState) =>
  selectVehicleDetailsSlice(state).handleReferenceMap;
export const selectVehicleDetailsStateMap = (state: RootState) =>
  selectVehicleDetailsSlice(state).detailsStateByHandleMap;

export const selectVehicleDetailsByIdentifier = (
  state: RootState,
  id?: number | string | null,
): VehicleDetailsRecord | null => selectVehicleDetailsByIdentifierMap(state)[id || ''] ?? null;

/** Determines whether the vehicle card offers "Report missing battery". */
export const selectShouldAllowReportIssues = (state: RootState, id?: number | null) =>
  selectVehicleDetailsByIdentifier(state, id)?.state === VehicleState.OPERATIONAL;

export const selectVehicleDetailsByHandle = (state: RootState, handle: VehicleHandle) =>
  selectVehicleDetailsByIdentifier(
    state,
    findVehicleIdByHandleKey(selectVehicleDetailsSlice(state), serializeVehicleHandle(handle)),
  );

export const selectVehicleDetailsByUuid = (state: RootState, uuid?: string | null) =>
  uuid ? selectVehicleDetailsByHandle(state, makeVehicleHandleForUuid(uuid)) : null;

export const selectVehicleIdentifierByHandle = (state: RootState, handle: VehicleHandle) =>
  selectVehicleDetailsHandleReferenceMap(state)[serializeVehicleHandle(handle)] ?? null;

/** True while the worker is waiting for any vehicle to load. */
export const selectVehicleDetailsIsLoading = (state: RootState) =>
  selectVehicleDetailsSlice(state).networkState === NetworkRequestState.STARTED;
export const selectVehicleDetailsLoadingError = (state: RootState) => selectVehicleDetailsSlice(state).error;
/** Returns the same error, but only if the worker was waiting for this vehicle. */
export function selectVehicleDetailsLoadingErrorById(state: RootState, id: number | null) {
  const details = selectVehicleDetailsSlice(state);
  const awaitedId = details.awaitedKey && findVehicleIdByHandleKey(details, details.awaitedKey);
  return String(awaitedId) === String(id) ? details.error : null;
}

export const selectVehicleDetailsIsLoadingByHandle = (state: RootState, handle: VehicleHandle) =>
  selectVehicleDetailsStateMap(state)[serializeVehicleHandle(handle)]?.networkState === NetworkRequestState.STARTED;
export const selectVehicleDetailsErrorByHandle = (state: RootState, handle: VehicleHandle) =>
  selectVehicleDetailsStateMap(state)[serializeVehicleHandle(handle)]?.error ?? null;

export const selectVehicleDetailsTask = (state: RootState, id: number, taskType: VehicleTaskType) =>
  selectVehicleDetailsByIdentifier(state, id)?.vehicle_tasks?.find(({task_type}) => task_type === taskType);

export const selectIsVehicleUnlocked = (state: RootState, handle: VehicleHandle) =>
  Boolean(selectVehicleDetailsByHandle(state, handle)?.unlocked_for_test_until);
export const selectIsVehicleUnlockedByUuid = (state: RootState, uuid?: string | null) =>
  Boolean(uuid) && selectIsVehicleUnlocked(state, makeVehicleHandleForUuid(uuid!));

export const selectIsSafetyCheckRequired = (state: RootState, handle: VehicleHandle) =>
  selectVehicleDetailsByHandle(state, handle)?.safety_check_required ?? false;
export const selectLastSafetyCheckTime = (state: RootState, handle: VehicleHandle) =>
  selectVehicleDetailsByHandle(state, handle)?.last_finished_safety_check_time;
export const selectSafetyCheckIntervalInHours = (state: RootState, handle: VehicleHandle) =>
  selectVehicleDetailsByHandle(state, handle)?.safety_check_interval_hours;
