import type {BatteryIssueType} from '../enums/BatteryIssueType';
import type {BatteryModel} from '../enums/BatteryModel';
import type {BatteryState} from '../enums/BatteryState';
import type {VehicleModel} from '../enums/VehicleModel';

/** Current state of a battery. In this file, all times are Unix timestamps in seconds. */
export interface BatteryStateInfo {
  battery_id: string;
  state: BatteryState;
  /** Incremented with each state change. Requests that change the state must contain the current version. */
  version: number;
  last_update: number;
}

export interface BatterySummaryRecord {
  battery_state: BatteryStateInfo;
  /** States that the battery can currently change to. */
  allowed_states: BatteryState[];
  is_battery_faulty: boolean;
}

export interface BatteryIssue {
  id: number;
  type: BatteryIssueType;
  created: number;
  battery_id: string;
}

/** A repair or a reason for recycling, with a label from the server. */
export interface BatteryLogEntry {
  id: number;
  type_name: string;
  created: number;
}

export interface BatteryDetailsRecord extends BatterySummaryRecord {
  battery_model?: BatteryModel;
  battery_issues: BatteryIssue[];
  battery_repairs: BatteryLogEntry[];
  battery_recycle_reasons: BatteryLogEntry[];
  battery_latest_overhaul_issue?: {created: number};
  battery_last_repair_by_iot_ts?: number;
  battery_state_change_event?: {
    from_state?: BatteryState;
    city_name?: string;
    external_id?: number;
    external_details?: {first_name?: string; last_name?: string};
  };
  battery_vehicle_info?: {
    vehicle_uuid: string;
    vehicle_iot_tag: string;
    vehicle_model: VehicleModel;
    created: number;
    last_connected: number;
    last_detached: number;
    is_under_risk_of_fire: boolean;
  };
}

export interface BatteryToChange {
  battery_id: string;
  state_version: number;
}

export interface BatteryToService extends BatteryToChange {
  issues: {type: BatteryIssueType; comment?: string}[];
  requires_external_service?: boolean;
}

/** The `type` of each repair is an ID from the server's list of repairs. */
export interface ServicedBattery extends BatteryToChange {
  repairs: {type: string; comment?: string}[];
}

export interface BatteryToRecycle extends BatteryToChange {
  reasons: {type: string; comment?: string}[];
}

export interface FailedBattery {
  battery_id: string;
  error_message: string;
}

export interface BatteryIssueListItem {
  type: BatteryIssueType;
  type_name: string;
}

export interface BatteryOption {
  id: string;
  name: string;
}
