import type {RootState} from '../../rootState';

const selectIotLogsSlice = (state: RootState) => state.service.iotLogs;

export const selectIotStatus = (state: RootState) => selectIotLogsSlice(state).iotStatus;
export const selectIotErrors = (state: RootState) => selectIotLogsSlice(state).iotErrors;
export const selectIsFreshUpdate = (state: RootState) => selectIotLogsSlice(state).isFreshUpdate;
export const selectIotLogsRequestError = (state: RootState) => selectIotLogsSlice(state).error;

export const selectIotErrorDetails = (state: RootState, errorKey: string) =>
  selectIotErrors(state)?.find(entry => entry.errorKey === errorKey);

/** Compares the codes as strings, because "E012" and error 12 are different errors. */
export const selectHasVehicleActiveIotError = (state: RootState, errorKey: string) => {
  const active = selectIotStatus(state)?.scooterError;
  return active != null && String(active) === /\d+/.exec(errorKey)?.[0];
};
