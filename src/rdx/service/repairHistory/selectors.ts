import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectRepairHistory = (state: RootState) => state.service.repairHistoryState;

export const selectRepairHistoryList = (state: RootState) => selectRepairHistory(state).repairHistoryList;
export const selectIsLoadingRepairHistory = (state: RootState) =>
  selectRepairHistory(state).repairHistoryNetworkState === NetworkRequestState.STARTED;
export const selectRepairHistoryRequestError = (state: RootState) => selectRepairHistory(state).error;
