import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {getPeriodStartTime} from '../period';

const {STARTED} = NetworkRequestState;

export const selectChargerStatisticsState = (state: RootState) => state.statistics.charger;
export const selectStartTime = (state: RootState) => getPeriodStartTime(selectChargerStatisticsState(state));
export const selectEndTime = (state: RootState) => selectChargerStatisticsState(state).endTime;

export const selectVehicleModels = (state: RootState) => selectChargerStatisticsState(state).vehicleModels?.models;
export const selectVehicleModelsError = (state: RootState) => selectChargerStatisticsState(state).vehicleModelsError;

export const selectChargerCityStatistics = (state: RootState) => selectChargerStatisticsState(state).cityStatistics;
export const selectChargerCityStatisticsError = (state: RootState) =>
  selectChargerStatisticsState(state).cityStatisticsError;
export const selectChargerCityStatisticsIsLoading = (state: RootState) =>
  selectChargerStatisticsState(state).cityStatisticsNetworkRequestState === STARTED;

export const selectChargerStatisticsData = (state: RootState, chargerId: number) =>
  selectChargerStatisticsState(state).chargerStatisticsMap[chargerId];
export const selectChargerStatistics = (state: RootState, chargerId: number) =>
  selectChargerStatisticsData(state, chargerId)?.statistics ?? null;
export const selectChargerStatisticsError = (state: RootState, chargerId: number) =>
  selectChargerStatisticsData(state, chargerId)?.error ?? null;
export const selectChargerStatisticsIsLoading = (state: RootState, chargerId: number) =>
  selectChargerStatisticsData(state, chargerId)?.networkState === STARTED;

export const selectChargerPersonalStatistics = (state: RootState) =>
  selectChargerStatisticsState(state).personalStatistics;
export const selectChargerPersonalStatisticsError = (state: RootState) =>
  selectChargerStatisticsState(state).personalStatisticsError;
export const selectChargerPersonalStatisticsIsLoading = (state: RootState) =>
  selectChargerStatisticsState(state).personalStatisticsNetworkRequestState === STARTED;

export const selectChargerSessionDetailData = (state: RootState, taskId: number) =>
  selectChargerStatisticsState(state).sessionDetailMap[taskId] ?? null;
export const selectChargerSessionDetail = (state: RootState, taskId: number) =>
  selectChargerSessionDetailData(state, taskId)?.detail ?? null;
export const selectChargerSessionDetailError = (state: RootState, taskId: number) =>
  selectChargerSessionDetailData(state, taskId)?.error ?? null;
export const selectChargerSessionDetailIsLoading = (state: RootState, taskId: number) =>
  selectChargerSessionDetailData(state, taskId)?.networkState === STARTED;
