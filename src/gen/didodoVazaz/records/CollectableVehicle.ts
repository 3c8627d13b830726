import type {VehicleState} from '../enums/VehicleState';
import type {VehicleTaskPriority} from '../enums/VehicleTaskPriority';
import type {VehicleTaskType} from '../enums/VehicleTaskType';
import type {VehicleType} from '../enums/VehicleType';

/** Vehicle as returned by the lists for the map. */
export interface CollectableVehicle {
  vehicle_id: number;
  name?: string;
  lat?: number;
  lng?: number;
  /** In percent. */
  charge?: number;
  type?: VehicleType;
  /** Used if `type` is missing. */
  vehicle_type?: VehicleType;
  state?: VehicleState;
  tasks?: {task_type: VehicleTaskType; priority: VehicleTaskPriority}[];
  /** Beacon ID, calculated as 65536 * major + minor. */
  iot_id?: number;
}
