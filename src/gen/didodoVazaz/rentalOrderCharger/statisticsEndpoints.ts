import {defineEndpoint} from '../endpoint';
import type {VehicleTaskStatus} from '../enums/VehicleTaskStatus';
import type {VehicleTaskType} from '../enums/VehicleTaskType';
import type {ChargerStatistics} from '../records/ChargerStatistics';
import type {CityStatistics} from '../records/CityStatistics';
import type {StatisticsSessionDetail} from '../records/StatisticsSessionDetail';

export const statisticsEndpoints = {
  statisticsGetChargerStatistic: defineEndpoint<{
    body: {
      start_ts: number;
      end_ts: number;
      task_types?: VehicleTaskType[];
      vehicle_models?: string[];
      task_statuses: VehicleTaskStatus[];
      charger_id: number;
    };
    reply: ChargerStatistics;
  }>('POST', '/statistics/getChargerStatistic', 'JWT', 'body'),
  statisticsGetCityStatisticV2: defineEndpoint<{
    body: {
      start_ts: number;
      end_ts: number;
      task_types?: VehicleTaskType[];
      vehicle_models?: string[];
      is_in_house_worker?: boolean;
    };
    reply: CityStatistics;
  }>('POST', '/statistics/getCityStatistic/v2', 'JWT', 'body'),
  statisticsGetPersonalStatistic: defineEndpoint<{
    body: {
      start_ts: number;
      end_ts: number;
      task_types?: VehicleTaskType[];
      vehicle_models?: string[];
      task_statuses: VehicleTaskStatus[];
    };
    reply: ChargerStatistics;
  }>('POST', '/statistics/getPersonalStatistic', 'JWT', 'body'),
  statisticsGetSessionDetail: defineEndpoint<{
    body: {task_id: number};
    reply: StatisticsSessionDetail;
  }>('POST', '/statistics/getSessionDetail', 'JWT', 'body'),
  statisticsGetVehicleModels: defineEndpoint<{reply: {models: string[]}}>('GET', '/statistics/getVehicleModels', 'JWT'),
};
