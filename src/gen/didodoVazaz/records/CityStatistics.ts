import type {ChargerType} from '../enums/ChargerType';
import type {VehicleTaskType} from '../enums/VehicleTaskType';
import type {TaskStatusCounts} from './ChargerStatistics';

export interface CityTaskStatistics extends TaskStatusCounts {
  total_tasks: number;
  total_tasks_created_in_period: number;
  total_tasks_opened_before_period: number;
}

/** Times are Unix timestamps in seconds. They are missing if the worker has no tasks. */
export interface ChargerPerformance {
  id: number;
  first_name: string;
  last_name: string;
  charger_roles: ChargerType[];
  last_activity_timestamp?: number | null;
  total_completed_tasks: number;
  average_task_per_hour: number;
  hours_worked: number;
  first_task_resolved_at?: number | null;
  last_task_resolved_at?: number | null;
}

/** Statistics of all workers in a city for a period. */
export interface CityStatistics {
  summary: {
    total_completed_tasks: number;
    average_task_per_hour: number;
    total_in_progress_tasks: number;
    total_failed_tasks: number;
  };
  per_task: Partial<Record<VehicleTaskType, CityTaskStatistics>>;
  chargers_performance: ChargerPerformance[];
}
