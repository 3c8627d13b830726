import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

export const selectAreasStatistics = (state: RootState) => state.areasStatistics.statistics;
export const selectAreasStatisticsError = (state: RootState) => state.areasStatistics.requestError;
export const selectAreasStatisticsIsLoading = (state: RootState) =>
  state.areasStatistics.requestState === NetworkRequestState.STARTED;
export const selectAreasStatisticsIsLoaded = (state: RootState) => state.areasStatistics.isLoaded;
