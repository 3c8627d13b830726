import type {VehicleHandleType} from '../enums/VehicleHandleType';

/** How a request names a vehicle. */
export interface VehicleHandle {
  type: VehicleHandleType;
  value: string | number;
}
