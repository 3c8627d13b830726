import type {ChargerActionServiceState} from '../enums/ChargerActionServiceState';
import type {VehicleType} from '../enums/VehicleType';

/** Mechanic in the repair statistics. In this file, all times are Unix timestamps in seconds. */
export interface StatisticsMechanic {
  id: number;
  first_name?: string | null;
  last_name?: string | null;
}

export interface FixedIssueItem {
  /** Untranslated key of the issue, such as "tire_front". */
  name: string;
  display_name: string;
  /** Only set in lists that combine several repairs. */
  quantity?: number;
  comment?: string | null;
}

export interface StatisticsSparePartItem {
  item_id: string;
  item_name: string;
  item_code: string;
  quantity: number;
}

/** Numbers shown on the statistics tiles. */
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
  /** Missing or 0 if no task has been completed. */
  last_task_resolved_at?: number | null;
  hours_worked: number;
  vehicles_repaired: number;
}

/** Repair statistics of all mechanics in a city for a period. */
export interface MechanicCityStatistics {
  summary: RepairSummary & {
    vehicles_repaired_fail_sessions: number;
    vehicles_repaired_success_sessions: number;
    vehicles_with_missing_spare_parts: number;
  };
  mechanic_performance_list: MechanicPerformance[];
}

export interface RepairBacklog {
  /** Missing if the period ended before today. */
  vehicles_remain_in_service?: {
    total: number;
    by_model: Record<string, number>;
    by_complexity: Record<string, number>;
  } | null;
}

export interface RepairSessionHistoryItem extends RepairCounts {
  /** Send this ID as `service_action_id` to fetch the details of the repair. */
  id: number;
  vehicle_uuid?: string | null;
  vehicle_type: VehicleType;
  repair_state: ChargerActionServiceState;
  timestamp?: number | null;
}

/** Repair statistics of one mechanic for a period. */
export interface MechanicPersonalStatistics {
  mechanic: StatisticsMechanic;
  summary: RepairSummary;
  /** Keyed by date in the format "MM-dd-yyyy". */
  session_history: Record<string, RepairSessionHistoryItem[]>;
}

export interface RepairSessionDetails {
  mechanic: StatisticsMechanic;
  session_started_ts: number;
  /** Missing or 0 while the repair is in progress. */
  session_ended_ts?: number | null;
  fixed_issues_list: FixedIssueItem[];
  used_spare_parts_list: StatisticsSparePartItem[];
  missing_spare_parts_list: StatisticsSparePartItem[];
}

/**
 * Common part of the responses for the lists that open when a statistics tile is pressed. `mechanic` is only set if the
 * request was for a single mechanic.
 */
interface MechanicStatisticsList {
  mechanic?: StatisticsMechanic | null;
}

export interface FixedIssuesList extends MechanicStatisticsList {
  fixed_issues?: FixedIssueItem[] | null;
  total?: number | null;
}

export interface UsedSparePartsList extends MechanicStatisticsList {
  used_spare_parts?: StatisticsSparePartItem[] | null;
}

export interface MissingSparePartsList extends MechanicStatisticsList {
  missing_spare_parts?: StatisticsSparePartItem[] | null;
}

export interface FrozenRepairsList extends MechanicStatisticsList {
  session_history?: RepairSessionHistoryItem[] | null;
}
