import type {VehicleTaskCriteriaName} from '../enums/VehicleTaskCriteriaName';
import type {VehicleTaskPriority} from '../enums/VehicleTaskPriority';
import type {VehicleTaskState} from '../enums/VehicleTaskState';
import type {VehicleTaskType} from '../enums/VehicleTaskType';

export interface VehicleTask {
  vehicle_id: number;
  task_type: VehicleTaskType;
  state: VehicleTaskState;
  priority: VehicleTaskPriority;
  /** Unix timestamp in seconds. */
  created: number;
  /** Reasons for opening the task, most important first. */
  open_criteria_reasons?: {criteria: VehicleTaskCriteriaName}[];
}
