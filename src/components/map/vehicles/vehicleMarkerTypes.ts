import type {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import type {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleType} from '../../../gen/didodoVazaz/enums/VehicleType';

export interface MapVehicleTask {
  task_type: VehicleTaskType;
  priority?: VehicleTaskPriority;
}

/** The fields of a vehicle that the markers need. Every vehicle list in the app contains them. */
export interface MapVehicle {
  vehicle_id: number;
  lat?: number;
  lng?: number;
  type?: VehicleType;
  vehicle_type?: VehicleType;
  state?: VehicleState;
  tasks?: readonly MapVehicleTask[];
}

/** Returns additional properties for the vehicle's features, such as `opacity`. */
export type GetExtraFeatureProperties = (vehicle: MapVehicle) => Record<string, string | number | boolean>;
