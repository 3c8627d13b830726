import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

export const selectOnStreetRepairState = (state: RootState) => state.collection.onStreetRepair;

export const selectOnStreetRepairIssuesState = (state: RootState) => selectOnStreetRepairState(state).issues;
export const selectOnStreetRepairStartState = (state: RootState) => selectOnStreetRepairState(state).start;
export const selectOnStreetRepairFailState = (state: RootState) => selectOnStreetRepairState(state).fail;
export const selectOnStreetRepairCancelState = (state: RootState) => selectOnStreetRepairState(state).cancel;
export const selectOnStreetRepairCompleteState = (state: RootState) => selectOnStreetRepairState(state).complete;

export const selectOnStreetRepairIssueList = (state: RootState) => selectOnStreetRepairIssuesState(state).data?.issues;

export const selectOnStreetRepairStartInProgress = (state: RootState) =>
  selectOnStreetRepairStartState(state).requestState === NetworkRequestState.STARTED;
export const selectOnStreetRepairFailInProgress = (state: RootState) =>
  selectOnStreetRepairFailState(state).requestState === NetworkRequestState.STARTED;
export const selectOnStreetRepairCompleteInProgress = (state: RootState) =>
  selectOnStreetRepairCompleteState(state).requestState === NetworkRequestState.STARTED;
export const selectOnStreetRepairCancelInProgress = (state: RootState) =>
  selectOnStreetRepairCancelState(state).requestState === NetworkRequestState.STARTED;
export const selectOnStreetRepairCancelSuccessful = (state: RootState) =>
  selectOnStreetRepairCancelState(state).requestState === NetworkRequestState.SUCCESS;
export const selectOnStreetRepairCancelError = (state: RootState) =>
  selectOnStreetRepairCancelState(state).requestError;

export const selectOnStreetRepairVehicleUuid = (state: RootState) => selectOnStreetRepairState(state).vehicleUuid;
