import type {ChargerResponsibilityAreaScheduleState} from '../enums/ChargerResponsibilityAreaScheduleState';
import type {RecurrenceMode} from '../enums/RecurrenceMode';

/** Unix timestamps in seconds, possibly with decimals. */
export interface SchedulePeriod {
  start_datetime?: number | null;
  /** Null if the schedule has no end date. */
  end_datetime?: number | null;
}

export interface ScheduleRule extends SchedulePeriod {
  start_datetime: number;
  end_datetime: number | null;
  type: RecurrenceMode;
  /** IANA time zone name. */
  timezone: string;
}

/** Worker who can be made responsible for an area. */
export interface DriverProfile {
  charger_id: number;
  charger_first_name?: string | null;
  charger_last_name?: string | null;
}

export interface ResponsibilityAreaSchedule extends DriverProfile {
  id: number;
  state: ChargerResponsibilityAreaScheduleState;
  schedule_rule_dto: SchedulePeriod;
}

/** Part of the city, with the drivers who are responsible for it. Also exists as a city area with the same ID. */
export interface ResponsibilityArea {
  id: number;
  name: string;
  index?: number | null;
  display_style: {fill_color: string};
  icon?: {lat: number; lng: number} | null;
  area_schedules: ResponsibilityAreaSchedule[];
}
