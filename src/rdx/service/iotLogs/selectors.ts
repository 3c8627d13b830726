import type {RootState} from '../../rootState';

const selectIotLogsSlice = (state: RootState) => state.service.iotLogs;

export const selectIotStatus = (state: RootState) => selectIotLogsSlice(state).iotStatus;
export const selectIotErrors = (state: RootState) => selectIotLogsSlice(state).iotErrors;
export const selectIsFreshUpdate = (state: RootState) => selectIotLogsSlice(state).isFreshUpdate;
export const selectIotLogsRequestError = (state: RootState) => selectIotLogsSlice(state).error;

export const selectIotErrorDetails = (state: RootState, errorKey: string) =>
  selectIotErrors(state)?.find(entry => entry.errorKey === errorKey);

/** The codes are compared as texts: "E012" is not the error 12. */
export const selectHasVehicleActiveIotError = (state: RootState, errorKey: string) => {
  const active = selectIotStatus(state)?.scooterError;
  return active != null && String(active) === /\d+/.exec(errorKey)?.[0];
};
