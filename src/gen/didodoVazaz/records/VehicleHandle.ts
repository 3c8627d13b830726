import type {VehicleHandleType} from '../enums/VehicleHandleType';

/** Identifies a vehicle in a request. */
export interface VehicleHandle {
  type: VehicleHandleType;
  value: string | number;
}
