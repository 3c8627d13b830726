import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import {createAction, createAsyncAction} from '../helpers/actions';

interface VehicleUuidPayload {
  vehicle_uuid: string;
}

export const clearSafetyCheckError = createAction('@safetyCheck/CLEAR_ERROR');
export const clearSafetyCheckState = createAction('@safetyCheck/CLEAR_STATE');
/**
 * The slice ignores responses that arrive after the worker has left the screen. They can still have an effect: a
 * vehicle that was unlocked for the start of a check is locked again, and completing a check can start a collection.
 * Late failures are shown in a dialog, except those of the two unlock requests and of precautions (`isPrecaution`).
 */
const options = {resetOn: [clearSafetyCheckState]};

export const unlockForSafetyCheckAsyncAction = createAsyncAction<VehicleUuidPayload, {unlocked_for_test_until: number}>(
  '@safetyCheck/UNLOCK_VEHICLE_START',
  options,
);
/** Locks the vehicle during or after a safety check. The lock button on the vehicle card uses a different action. */
export const lockVehicleAsyncAction = createAsyncAction<VehicleUuidPayload>('@safetyCheck/LOCK_VEHICLE_START', {
  ...options,
  failureTitle: $tk.actions.lock,
});
export const unlockAndStartSafetyCheckAsyncAction = createAsyncAction<VehicleUuidPayload & {vehicle_model: string}>(
  '@safetyCheck/SAFETY_CHECK_BEGIN_START',
  // Marks this as a write request, so that it continues after the worker has left. Its late failures aren't shown.
  {...options, failureTitle: $tk.screenTitles.safetyCheck},
);
export const lockAndCompleteSafetyCheckAsyncAction = createAsyncAction<
  VehicleUuidPayload & {vehicle_issues?: VehicleIssueSelection[]; to_collect?: boolean}
>('@safetyCheck/SAFETY_CHECK_COMPLETE_START', {...options, failureTitle: $tk.screenTitles.safetyCheck});
export const lockAndCancelSafetyCheckAsyncAction = createAsyncAction<VehicleUuidPayload>(
  '@safetyCheck/SAFETY_CHECK_CANCEL_START',
  {...options, failureTitle: $tk.screenTitles.safetyCheck},
);

export const addReportedIssues = createAction<VehicleIssueSelection>('@safetyCheck/ADD_REPORTED_ISSUE');
export const removeReportedIssues = createAction<VehicleIssueSelection>('@safetyCheck/REMOVE_REPORTED_ISSUE');

export const safetyCheckActions = {
  unlockForSafetyCheckAsyncAction,
  lockVehicleAsyncAction,
  unlockAndStartSafetyCheckAsyncAction,
  lockAndCompleteSafetyCheckAsyncAction,
  lockAndCancelSafetyCheckAsyncAction,
  addReportedIssues,
  removeReportedIssues,
  clearSafetyCheckError,
  clearSafetyCheckState,
};
