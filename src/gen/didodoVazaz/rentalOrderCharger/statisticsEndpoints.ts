import {endpoint} from '../endpoint';
import type {VehicleTaskStatus} from '../enums/VehicleTaskStatus';
import type {VehicleTaskType} from '../enums/VehicleTaskType';
import type {EntityId} from '../records/freeForm';

export const statisticsEndpoints = {
  statisticsGetChargerStatistic: endpoint<{
    body: {
      start_ts: number;
      end_ts: number;
      task_types?: VehicleTaskType[];
      vehicle_models?: string[];
      task_statuses: VehicleTaskStatus[];
      charger_id: number;
    };
  }>('POST', '/statistics/getChargerStatistic', 'JWT', 'body'),
  statisticsGetCityStatisticV2: endpoint<{
    body: {
      start_ts: number;
      end_ts: number;
      task_types?: VehicleTaskType[];
      vehicle_models?: string[];
      is_in_house_worker?: boolean;
    };
  }>('POST', '/statistics/getCityStatistic/v2', 'JWT', 'body'),
  statisticsGetPersonalStatistic: endpoint<{
    body: {
      start_ts: number;
      end_ts: number;
      task_types?: VehicleTaskType[];
      vehicle_models?: string[];
      task_statuses: VehicleTaskStatus[];
    };
  }>('POST', '/statistics/getPersonalStatistic', 'JWT', 'body'),
  statisticsGetSessionDetail: endpoint<{
    body: {task_id: EntityId};
  }>('POST', '/statistics/getSessionDetail', 'JWT', 'body'),
  statisticsGetVehicleModels: endpoint('GET', '/statistics/getVehicleModels', 'JWT'),
};
