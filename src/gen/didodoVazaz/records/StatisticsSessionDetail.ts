import type {VehicleTaskType} from '../enums/VehicleTaskType';
import type {VehicleType} from '../enums/VehicleType';

/** Task that a worker has accepted. All times are Unix timestamps in seconds. */
export interface StatisticsSessionDetail {
  task_type: VehicleTaskType;
  timestamp?: number;
  vehicle_uuid: string;
  vehicle_type: VehicleType;
  lat?: number;
  lng?: number;
  charger_responsibility_area?: {name: string; display_fill_color?: string};
  charger_info?: {first_name: string; last_name: string};
  city_name?: string;
  vehicle_last_update_at?: number;
  vehicle_last_scan_at?: number;
  vehicle_last_order_finish_at?: number;
}
