import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {ChargerStatistics} from '../../../gen/didodoVazaz/records/ChargerStatistics';
import type {CityStatistics} from '../../../gen/didodoVazaz/records/CityStatistics';
import type {StatisticsSessionDetail} from '../../../gen/didodoVazaz/records/StatisticsSessionDetail';
import type {statisticsEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/statisticsEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {StatisticsPeriod} from '../period';

type StatisticsEndpoints = typeof statisticsEndpoints;
export type CityStatisticsRequest = BodyOf<StatisticsEndpoints['statisticsGetCityStatisticV2']>;
export type PersonalStatisticsRequest = BodyOf<StatisticsEndpoints['statisticsGetPersonalStatistic']>;
export type ChargerStatisticsRequest = BodyOf<StatisticsEndpoints['statisticsGetChargerStatistic']>;
export type StatisticsVehicleModelList = ResponseOf<StatisticsEndpoints['statisticsGetVehicleModels']>;

export const getChargerCityStatisticsAsync = createAsyncAction<CityStatisticsRequest, CityStatistics>(
  '@statistics/REQUEST_CHARGER_CITY_STATISTICS_START',
);
export const dismissChargerCityStatisticsError = createAction('@statistics/DISMISS_CHARGER_CITY_STATISTICS_ERROR');

export const getChargerStatisticsAsync = createAsyncAction<
  ChargerStatisticsRequest,
  {charger_id: number; statistics: ChargerStatistics},
  {charger_id: number; error: Error}
>('@statistics/REQUEST_CHARGER_STATISTICS_START');
export const dismissChargerStatisticsError = createAction<number>('@statistics/DISMISS_CHARGER_STATISTICS_ERROR');

export const getChargerPersonalStatisticsAsync = createAsyncAction<PersonalStatisticsRequest, ChargerStatistics>(
  '@statistics/REQUEST_CHARGER_PERSONAL_STATISTICS_START',
);
export const dismissChargerPersonalStatisticsError = createAction(
  '@statistics/DISMISS_CHARGER_PERSONAL_STATISTICS_ERROR',
);

export const getChargerSessionDetailAsync = createAsyncAction<
  {task_id: number},
  {task_id: number; detail: StatisticsSessionDetail},
  {task_id: number; error: Error}
>('@statistics/REQUEST_CHARGER_SESSION_DETAIL_START');
export const dismissChargerSessionDetailError = createAction<number>(
  '@statistics/DISMISS_CHARGER_SESSION_DETAIL_ERROR',
);

export const getStatisticsVehicleModelsAsync = createAsyncAction<void, StatisticsVehicleModelList>(
  '@statistics/REQUEST_CHARGER_STATISTICS_MODELS_START',
);
export const dismissStatisticsVehicleModelError = createAction('@statistics/DISMISS_CHARGER_STATISTICS_MODELS_ERROR');

export const setChargerStatisticsStartTime = createAction<number>('@statistics/SET_CHARGER_STATISTICS_START_TIME');
export const setChargerStatisticsEndTime = createAction<number>('@statistics/SET_CHARGER_STATISTICS_END_TIME');
export const setChargerStatisticsTimeRange = createAction<StatisticsPeriod>(
  '@statistics/SET_CHARGER_STATISTICS_TIME_RANGE',
);
