import type {ChargerResponsibilityAreaScheduleState} from '../enums/ChargerResponsibilityAreaScheduleState';
import type {RecurrenceMode} from '../enums/RecurrenceMode';

/** Unix seconds, perhaps with a fraction. */
export interface SchedulePeriod {
  start_datetime?: number | null;
  /** Null for good. */
  end_datetime?: number | null;
}

export interface ScheduleRule extends SchedulePeriod {
  start_datetime: number;
  end_datetime: number | null;
  type: RecurrenceMode;
  /** An IANA name. */
  timezone: string;
}

/** A worker who can be made responsible for an area. */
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

/** A part of the city with the drivers who look after it. It is also a city area, under the same id. */
export interface ResponsibilityArea {
  id: number;
  name: string;
  index?: number | null;
  display_style: {fill_color: string};
  icon?: {lat: number; lng: number} | null;
  area_schedules: ResponsibilityAreaSchedule[];
}
