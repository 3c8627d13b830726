import type {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import {toPeriodRequestParams} from '../toPeriodRequestParams';
import type {CityStatisticsRequest} from './actions';

export const WorkerType = {THREE_PL: '3pl', IN_HOUSE: 'in_house'} as const;
export type WorkerType = (typeof WorkerType)[keyof typeof WorkerType];

/**
 * Selected filter values, in the order in which the worker selected them. An empty list means that there's no filter.
 */
export interface StatisticsFilters {
  task_types: VehicleTaskType[];
  vehicle_models: string[];
  /** Used only for team statistics. */
  worker_type?: WorkerType[];
}

export const emptyStatisticsFilters: StatisticsFilters = {task_types: [], vehicle_models: []};

export const countActiveStatisticsFilters = (filters: StatisticsFilters): number =>
  Object.values(filters).flat().length;

/**
 * Creates the parameters shared by all statistics requests: the period in seconds and all filters that aren't empty.
 */
export const toStatisticsRequestParams = (
  startTime: number,
  endTime: number,
  {task_types, vehicle_models}: StatisticsFilters,
) => ({
  ...toPeriodRequestParams(startTime, endTime),
  ...(task_types.length && {task_types}),
  ...(vehicle_models.length && {vehicle_models}),
});

export function toCityStatisticsRequest(
  startTime: number,
  endTime: number,
  filters: StatisticsFilters,
): CityStatisticsRequest {
  const [workerType, ...others] = filters.worker_type ?? [];
  return {
    ...toStatisticsRequestParams(startTime, endTime, filters),
    ...(workerType && !others.length && {is_in_house_worker: workerType === WorkerType.IN_HOUSE}),
  };
}
