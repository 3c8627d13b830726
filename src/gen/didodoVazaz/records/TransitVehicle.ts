import type {VehicleModel} from '../enums/VehicleModel';
import type {VehicleState} from '../enums/VehicleState';

export interface TransitScanResult {
  vehicle_uuid: string;
  vehicle_model: VehicleModel;
  vehicle_state: VehicleState;
}

/** What became of one vehicle of a batch: it has moved, or there is an error. */
export interface TransitResult {
  vehicle_uuid: string;
  moved_to_state?: VehicleState;
  error?: {code: number; message: string} | null;
}
