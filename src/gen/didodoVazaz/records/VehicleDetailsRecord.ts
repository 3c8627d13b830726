import type {VehicleFeatureEnum} from '../enums/VehicleFeatureEnum';
import type {VehicleModel} from '../enums/VehicleModel';
import type {VehicleState} from '../enums/VehicleState';
import type {VehicleType} from '../enums/VehicleType';
import type {VehicleTask} from './VehicleTask';

/** Times are Unix timestamps in seconds, positions are in degrees. */
export interface VehicleDetailsRecord {
  vehicle_id: number;
  /** Code printed on the vehicle. The same code can later be used for another vehicle. */
  uuid?: string | null;
  frame_vin?: string | null;
  /** ID of the IoT module. */
  iot?: string | null;
  /** Beacon ID, calculated as 65536 * major + minor. Missing if the vehicle has no beacon. */
  iot_id?: number;
  name: string;
  licence_plate?: string | null;
  vehicle_type: VehicleType;
  vehicle_model: VehicleModel;
  city_name?: string | null;
  features: VehicleFeatureEnum[];

  state: VehicleState;
  in_state_since_ts: number;
  unlocked_for_test_until?: number | null;

  lat: number;
  lng: number;
  last_update?: number;
  last_location_ts?: number;
  last_scanned_ts?: number;
  last_scanned_lat?: number;
  last_scanned_lng?: number;
  last_finished_order_time?: number;
  last_finished_order_user_dropoff_lat?: number;
  last_finished_order_user_dropoff_lng?: number;
  last_licence_plate_replacement_time?: number;

  /** In percent. */
  charge: number;
  is_battery_faulty: boolean;
  is_battery_under_risk_of_fire: boolean;
  is_battery_swappable: boolean;
  is_battery_compartment_open: boolean;
  is_force_battery_compartment_open_enabled: boolean;
  battery_error_code?: string | null;
  iot_errors: (number | string)[];

  vehicle_tasks?: VehicleTask[];
  vehicle_search_attempts?: number | null;
  is_helmet_lock_code_present: boolean;
  safety_check_required?: boolean;
  last_finished_safety_check_time?: number;
  safety_check_interval_hours?: number;
}
