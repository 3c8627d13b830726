import type {BatteryCompartmentOpening} from '../../src/gen/didodoVazaz/records/BatteryCompartmentOpening';
import type {IotLogEntry, IotStatus} from '../../src/gen/didodoVazaz/records/IotStatus';
import type {RepairHistoryEntry} from '../../src/gen/didodoVazaz/records/RepairHistoryEntry';
import type {SearchReport} from '../../src/gen/didodoVazaz/records/SearchReport';
import type {OpenUsedSparePartsReport} from '../../src/gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../src/gen/didodoVazaz/records/SparePartReportItem';
import type {VehicleAndReportsState} from '../../src/gen/didodoVazaz/records/VehicleAndReportsState';
import type {VehicleDetailsRecord} from '../../src/gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleTriage, VehicleTriageSettings} from '../../src/gen/didodoVazaz/records/VehicleTriage';
import type {GeoPosition} from '../seededRandom';

/**
 * Settings for simulating the vehicle's battery compartment: when it opens and closes, and the response to the request
 * that opens it.
 */
export interface BatteryCompartmentSimulationOptions extends Omit<
  BatteryCompartmentOpening,
  'vehicle_uuid' | 'notification'
> {
  /** Null if the compartment doesn't open. */
  opens_after_seconds: number | null;
  /** Time from opening to closing. */
  closes_after_seconds: number;
}

/** All data about one vehicle. The API responses for lists, cards, tracks and photos are created from it. */
export interface StoredVehicle
  extends
    VehicleDetailsRecord,
    Pick<
      VehicleAndReportsState,
      'vehicle_issues_to_inspect' | 'vehicle_issues_to_resolve' | 'vehicle_resolved_issues' | 'reports'
    > {
  missing_spare_part_report?: {items: SparePartReportItem[]};
  /** Spare parts used so far in the current repair. */
  used_spare_part_report?: OpenUsedSparePartsReport;
  vehicle_recent_track: GeoPosition[];
  /** The newest repair is first. */
  repair_history?: RepairHistoryEntry[];
  /** If `iot_status` or `display_errors` isn't set, it is derived from the vehicle's other fields. */
  iot_status?: IotStatus;
  display_errors?: IotLogEntry[];
  photo?: GeoPosition & {created?: number; path: string};
  rfid_tag?: string;
  is_maintenance_top_offender?: boolean;
  /** If not set, the vehicle is repaired without triage. */
  triage_settings?: VehicleTriageSettings;
  triage?: VehicleTriage;
  /** Missing fields get default values. */
  battery_compartment?: Partial<BatteryCompartmentSimulationOptions>;
  /**
   * Identifies the latest request to open the compartment. Scheduled changes from earlier requests are ignored. When a
   * test sets `is_battery_compartment_open`, this becomes null, so no scheduled change can override the test.
   */
  battery_compartment_run?: string | null;
  /** ID of the worker who collected the vehicle. */
  held_by?: number;
  /** ID of the worker who booked the vehicle for deployment. */
  booked_by?: number;
  /** ID of the worker who prepared the vehicle in a deploy session. */
  prepared_by?: number;
  /** ID of the worker who has started a safety check of the vehicle. */
  checked_by?: number;
  /** Generated when the app first requests them. */
  search_reports?: SearchReport[];
  is_helmet_locked?: boolean;
  is_cable_locked?: boolean;
  /** Fields to restore if the worker cancels collecting the vehicle. */
  before_collect?: Partial<StoredVehicle>;
}
