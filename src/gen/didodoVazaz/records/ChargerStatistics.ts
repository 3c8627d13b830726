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
  /** Unix timestamp in seconds. Missing or 0 if unknown. */
  timestamp?: number;
  task_fail_reasons?: {translated_reason: string}[];
  vehicle_uuid: string;
  vehicle_model: string;
}

/** Statistics of one worker for a period. */
export interface ChargerStatistics {
  summary: {total_completed_tasks: number; average_task_per_hour: number; hours_worked: number};
  /** The keys are the task types that have statistics, in display order. */
  per_task: Partial<Record<VehicleTaskType, unknown>>;
  per_task_breakdown: Partial<Record<VehicleTaskType, TaskStatusCounts>>;
  /** Keyed by date in the format "MM-dd-yyyy". */
  session_history: Record<string, StatisticsSessionHistoryItem[]>;
}
