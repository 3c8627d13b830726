import type {VehicleTaskStatus} from '../enums/VehicleTaskStatus';
import type {VehicleTaskType} from '../enums/VehicleTaskType';

export interface TaskStatusCounts {
  total_tasks_completed_in_period: number;
  total_tasks_in_progress_in_period: number;
  total_tasks_failed_in_period: number;
}

export interface StatisticsSessionHistoryItem {
  task_id: number;
  task_type: VehicleTaskType;
  task_status: VehicleTaskStatus;
  /** Unix seconds; absent or 0 when the backend has none. */
  timestamp?: number;
  task_fail_reasons?: {translated_reason: string}[];
  vehicle_uuid: string;
  vehicle_model: string;
}

/** What one worker did in a period. */
export interface ChargerStatistics {
  summary: {total_completed_tasks: number; average_task_per_hour: number; hours_worked: number};
  /** Its keys are the types that have figures, in their order. */
  per_task: Partial<Record<VehicleTaskType, unknown>>;
  per_task_breakdown: Partial<Record<VehicleTaskType, TaskStatusCounts>>;
  /** By day, as "MM-dd-yyyy". */
  session_history: Record<string, StatisticsSessionHistoryItem[]>;
}
