import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const noOptions: never[] = [];

const selectTriage = (state: RootState) => state.service.triage;

export const selectIsVehicleTriageEnabled = (state: RootState) => selectTriage(state).settings?.enabled ?? false;
export const selectVehicleTriageOptions = (state: RootState) => selectTriage(state).settings?.options ?? noOptions;
/** Null when none is open, absent before an answer. */
export const selectVehicleTriageState = (state: RootState) => selectTriage(state).triage;
export const selectIsVehicleTriageFetchPending = (state: RootState) =>
  selectTriage(state).fetchNetworkState === NetworkRequestState.STARTED;
export const selectVehicleTriageFetchError = (state: RootState) => selectTriage(state).fetchError;
export const selectIsVehicleTriageStartPending = (state: RootState) =>
  selectTriage(state).startNetworkState === NetworkRequestState.STARTED;
export const selectIsVehicleTriageStartSucceeded = (state: RootState) =>
  selectTriage(state).startNetworkState === NetworkRequestState.SUCCESS;
export const selectVehicleTriageStartError = (state: RootState) => selectTriage(state).startError;
