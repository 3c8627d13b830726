import type {VehicleModel} from '../enums/VehicleModel';
import type {VehicleState} from '../enums/VehicleState';

export interface TransitScanResult {
  vehicle_uuid: string;
  vehicle_model: VehicleModel;
  vehicle_state: VehicleState;
}

/** Result for one vehicle in a bulk request: either its new state or an error. */
export interface TransitResult {
  vehicle_uuid: string;
  moved_to_state?: VehicleState;
  error?: {code: number; message: string} | null;
}
