import type {VehicleState} from '../enums/VehicleState';
import type {VehicleTaskPriority} from '../enums/VehicleTaskPriority';
import type {VehicleTaskType} from '../enums/VehicleTaskType';
import type {VehicleType} from '../enums/VehicleType';

/** A vehicle as the lists of a map give it. */
export interface CollectableVehicle {
  vehicle_id: number;
  name?: string;
  lat?: number;
  lng?: number;
  /** Percent. */
  charge?: number;
  type?: VehicleType;
  /** Stands in for a missing `type`. */
  vehicle_type?: VehicleType;
  state?: VehicleState;
  tasks?: {task_type: VehicleTaskType; priority: VehicleTaskPriority}[];
  /** 65536 times the major number of its beacon, plus the minor one. */
  iot_id?: number;
}
