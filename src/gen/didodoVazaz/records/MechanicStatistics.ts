import type {ChargerActionServiceState} from '../enums/ChargerActionServiceState';
import type {VehicleType} from '../enums/VehicleType';

/** All times are Unix seconds. */
export interface StatisticsMechanic {
  id: number;
  first_name?: string | null;
  last_name?: string | null;
}

export interface FixedIssueItem {
  /** The issue's key. */
  name: string;
  display_name: string;
  /** Of a list that adds up several repairs. */
  quantity?: number;
  comment?: string | null;
}

export interface StatisticsSparePartItem {
  item_id: string;
  item_name: string;
  item_code: string;
  quantity: number;
}

/** What stands behind the tiles. */
export interface RepairCounts {
  fixed_issues: number;
  used_spare_parts: number;
  logged_missing_spare_parts: number;
}

export interface RepairSummary extends RepairCounts {
  vehicles_repaired: number;
  vehicles_frozen_repairs: number;
}

export interface MechanicPerformance extends StatisticsMechanic {
  first_task_resolved_at: number;
  /** Absent or 0 when there is none. */
  last_task_resolved_at?: number | null;
  hours_worked: number;
  vehicles_repaired: number;
}

/** The repairs of all mechanics of a city in a period. */
export interface MechanicCityStatistics {
  summary: RepairSummary & {
    vehicles_repaired_fail_sessions: number;
    vehicles_repaired_success_sessions: number;
    vehicles_with_missing_spare_parts: number;
  };
  mechanic_performance_list: MechanicPerformance[];
}

export interface RepairBacklog {
  /** Nothing for a period that ended before today. */
  vehicles_remain_in_service?: {
    total: number;
    by_model: Record<string, number>;
    by_complexity: Record<string, number>;
  } | null;
}

export interface RepairSessionHistoryItem extends RepairCounts {
  /** That of the service action. */
  id: number;
  vehicle_uuid?: string | null;
  vehicle_type: VehicleType;
  repair_state: ChargerActionServiceState;
  timestamp?: number | null;
}

/** One mechanic's repairs in a period. */
export interface MechanicPersonalStatistics {
  mechanic: StatisticsMechanic;
  summary: RepairSummary;
  /** By day, as "MM-dd-yyyy". */
  session_history: Record<string, RepairSessionHistoryItem[]>;
}

export interface RepairSessionDetails {
  mechanic: StatisticsMechanic;
  session_started_ts: number;
  /** Absent or 0 while the repair runs. */
  session_ended_ts?: number | null;
  fixed_issues_list: FixedIssueItem[];
  used_spare_parts_list: StatisticsSparePartItem[];
  missing_spare_parts_list: StatisticsSparePartItem[];
}

/** The lists behind the tiles name the mechanic whom they were asked for. */
interface MechanicList {
  mechanic?: StatisticsMechanic | null;
}

export interface FixedIssuesList extends MechanicList {
  fixed_issues?: FixedIssueItem[] | null;
  total?: number | null;
}

export interface UsedSparePartsList extends MechanicList {
  used_spare_parts?: StatisticsSparePartItem[] | null;
}

export interface MissingSparePartsList extends MechanicList {
  missing_spare_parts?: StatisticsSparePartItem[] | null;
}

export interface FrozenRepairsList extends MechanicList {
  session_history?: RepairSessionHistoryItem[] | null;
}
