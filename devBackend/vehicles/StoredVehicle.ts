import type {VehicleDetailsRecord} from '../../src/gen/didodoVazaz/records/VehicleDetailsRecord';
import type {Position} from '../seededRandom';

/** Everything about one vehicle; list, card, track and photo are answered from it. */
export interface StoredVehicle extends VehicleDetailsRecord {
  /** Only vehicles with a beacon have one. */
  iot_id?: number;
  vehicle_recent_track: Position[];
  photo?: Position & {created?: number; path: string};
}
