import type {VehicleTaskCriteriaName} from '../enums/VehicleTaskCriteriaName';
import type {VehicleTaskPriority} from '../enums/VehicleTaskPriority';
import type {VehicleTaskState} from '../enums/VehicleTaskState';
import type {VehicleTaskType} from '../enums/VehicleTaskType';

/** Work to be done on a vehicle. */
export interface VehicleTask {
  vehicle_id: number;
  task_type: VehicleTaskType;
  state: VehicleTaskState;
  priority: VehicleTaskPriority;
  /** Unix seconds. */
  created: number;
  /** Why the task was opened; the first one counts most. */
  open_criteria_reasons?: {criteria: VehicleTaskCriteriaName}[];
}
