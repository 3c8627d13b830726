import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectRepairHistorySlice = (state: RootState) => state.service.repairHistoryState;

export const selectRepairHistoryList = (state: RootState) => selectRepairHistorySlice(state).repairHistoryList;
export const selectIsLoadingRepairHistory = (state: RootState) =>
  selectRepairHistorySlice(state).repairHistoryNetworkState === NetworkRequestState.STARTED;
/** False while the history is loading, and after it has failed to load. */
export const selectIsRepairHistoryLoaded = (state: RootState) =>
  selectRepairHistorySlice(state).repairHistoryNetworkState === NetworkRequestState.SUCCESS;
export const selectRepairHistoryRequestError = (state: RootState) => selectRepairHistorySlice(state).error;
