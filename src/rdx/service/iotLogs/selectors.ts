import type {RootState} from '../../rootState';

const selectIotLogs = (state: RootState) => state.service.iotLogs;

export const selectIotStatus = (state: RootState) => selectIotLogs(state).iotStatus;
export const selectIotErrors = (state: RootState) => selectIotLogs(state).iotErrors;
export const selectIsFreshUpdate = (state: RootState) => selectIotLogs(state).isFreshUpdate;
export const selectIotLogsRequestError = (state: RootState) => selectIotLogs(state).error;

export const selectIotErrorDetails = (state: RootState, errorKey: string) =>
  selectIotErrors(state)?.find(entry => entry.errorKey === errorKey);

/** The codes are compared as texts: "E012" is not the error 12. */
export const selectHasVehicleActiveIotError = (state: RootState, errorKey: string) => {
  const active = selectIotStatus(state)?.scooterError;
  return active != null && String(active) === /\d+/.exec(errorKey)?.[0];
};
