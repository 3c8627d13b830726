import {createSelector} from 'reselect';

import {
  selectIsVehicleIssuesToReportLoaded,
  selectIsVehicleIssuesToReportLoading,
  selectVehicleIssuesToReportLoadError,
} from '../reportIssues/selectors';
import type {RootState} from '../rootState';

const selectSafetyCheckSlice = (state: RootState) => state.safetyCheck;

/** A safety check only counts as started once the list of issues to choose from has loaded as well. */
export function getSafetyCheckStartStatus(state: RootState) {
  const {isRequesting = false, isSuccessful = false, error} = selectSafetyCheckSlice(state).start;
  return {
    isSafetyCheckStarting: isRequesting || selectIsVehicleIssuesToReportLoading(state),
    isSafetyCheckStarted: isSuccessful && selectIsVehicleIssuesToReportLoaded(state),
    // Other screens load the list of issues as well. Until the check has started on the server, a loading error comes
    // from one of those screens, so ignore it.
    safetyCheckStartError: error ?? (isSuccessful ? selectVehicleIssuesToReportLoadError(state) : undefined),
  };
}

export function getSafetyCheckCancelStatus(state: RootState) {
  const {isRequesting = false, isSuccessful = false, error} = selectSafetyCheckSlice(state).cancel;
  return {isSafetyCheckCancelling: isRequesting, isSafetyCheckCancelled: isSuccessful, safetyCheckCancelError: error};
}

export const selectSafetyCheckCompleteState = (state: RootState) => selectSafetyCheckSlice(state).complete;
export const getSafetyCheckCompleteStatus = createSelector(
  selectSafetyCheckCompleteState,
  ({isRequesting = false, isSuccessful = false, error}) => ({
    isSafetyCheckCompleting: isRequesting,
    isSafetyCheckCompleted: isSuccessful,
    safetyCheckCompleteError: error,
  }),
);

export function getVehicleLockStatus(state: RootState) {
  const {isRequesting = false, error} = selectSafetyCheckSlice(state).lock;
  return {isLocking: isRequesting, lockError: error};
}

export function getVehicleUnlockStatus(state: RootState) {
  const {isRequesting = false, error} = selectSafetyCheckSlice(state).unlock;
  return {isUnlocking: isRequesting, unlockError: error};
}

/** Returns a Unix timestamp in seconds, or undefined if that time has passed. */
export function getUnlockedUntil(state: RootState): number | undefined {
  const {unlockedUntil} = selectSafetyCheckSlice(state).unlock;
  return unlockedUntil && unlockedUntil * 1000 > Date.now() ? unlockedUntil : undefined;
}

/**
 * Returns the last successful step of a check that the worker has neither completed nor canceled, for example `unlock`
 * if the check then failed to start. A step whose response was lost counts as successful, because the server may have
 * processed it. Returns undefined while the check is starting.
 */
export function selectUnfinishedSafetyCheckStep(state: RootState): 'unlock' | 'start' | undefined {
  const {start, unlock, cancel, complete} = selectSafetyCheckSlice(state);
  const isEnding = cancel.isRequesting !== undefined || complete.isRequesting !== undefined;
  if (start.isRequesting || isEnding) return undefined;
  if (start.isSuccessful || (start.hasLostResponse && unlock.unlockedUntil)) return 'start';
  return start.hasLostResponse || unlock.unlockedUntil ? 'unlock' : undefined;
}

/** True if a response was lost, so that the server may have unlocked the vehicle or started the check. */
export function selectIsSafetyCheckStartUncertain(state: RootState): boolean {
  const {hasLostResponse = false, isSuccessful} = selectSafetyCheckSlice(state).start;
  return hasLostResponse && !isSuccessful;
}

export const selectReportedIssues = (state: RootState) => selectSafetyCheckSlice(state).reported_issues;
export const getHasIssues = (state: RootState) => selectReportedIssues(state).length > 0;
