import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectRepairHistorySlice = (state: RootState) => state.service.repairHistoryState;

export const selectRepairHistoryList = (state: RootState) => selectRepairHistorySlice(state).repairHistoryList;
export const selectIsLoadingRepairHistory = (state: RootState) =>
  selectRepairHistorySlice(state).repairHistoryNetworkState === NetworkRequestState.STARTED;
export const selectRepairHistoryRequestError = (state: RootState) => selectRepairHistorySlice(state).error;
