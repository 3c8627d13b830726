import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const emptyTriageOptions: never[] = [];

const selectTriageSlice = (state: RootState) => state.service.triage;

export const selectIsVehicleTriageEnabled = (state: RootState) => selectTriageSlice(state).settings?.enabled ?? false;
export const selectVehicleTriageOptions = (state: RootState) =>
  selectTriageSlice(state).settings?.options ?? emptyTriageOptions;
/** The vehicle's open triage. Null if it has none, undefined until the first response. */
export const selectVehicleTriageState = (state: RootState) => selectTriageSlice(state).triage;
export const selectIsVehicleTriageFetchPending = (state: RootState) =>
  selectTriageSlice(state).fetchNetworkState === NetworkRequestState.STARTED;
export const selectVehicleTriageFetchError = (state: RootState) => selectTriageSlice(state).fetchError;
export const selectIsVehicleTriageStartPending = (state: RootState) =>
  selectTriageSlice(state).startNetworkState === NetworkRequestState.STARTED;
export const selectIsVehicleTriageStartSucceeded = (state: RootState) =>
  selectTriageSlice(state).startNetworkState === NetworkRequestState.SUCCESS;
export const selectVehicleTriageStartError = (state: RootState) => selectTriageSlice(state).startError;
