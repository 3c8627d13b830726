import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectIotLogsSlice = (state: RootState) => state.service.iotLogs;

export const selectIotStatus = (state: RootState) => selectIotLogsSlice(state).iotStatus;
export const selectIotErrors = (state: RootState) => selectIotLogsSlice(state).iotErrors;
export const selectIsFreshUpdate = (state: RootState) => selectIotLogsSlice(state).isFreshUpdate;
export const selectIsIotStatusLoading = (state: RootState) =>
  selectIotLogsSlice(state).networkRequestState === NetworkRequestState.STARTED;
export const selectIotLogsRequestError = (state: RootState) => selectIotLogsSlice(state).error;

export const selectIotErrorDetails = (state: RootState, errorKey: string) =>
  selectIotErrors(state)?.find(entry => entry.errorKey === errorKey);

/** Compares the codes as strings, because "E012" and error 12 are different errors. */
export const selectHasVehicleActiveIotError = (state: RootState, errorKey: string) => {
  const active = selectIotStatus(state)?.scooterError;
  return active != null && String(active) === /\d+/.exec(errorKey)?.[0];
};
/** Returns undefined if no error is active, or if the log doesn't contain the active error. */
export const selectActiveIotErrorEntry = (state: RootState) =>
  selectIotErrors(state)?.find(({errorKey}) => selectHasVehicleActiveIotError(state, errorKey));
