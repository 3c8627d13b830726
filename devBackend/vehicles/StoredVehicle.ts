import type {BatteryCompartmentOpening} from '../../src/gen/didodoVazaz/records/BatteryCompartmentOpening';
import type {IotLogEntry, IotStatus} from '../../src/gen/didodoVazaz/records/IotStatus';
import type {RepairHistoryEntry} from '../../src/gen/didodoVazaz/records/RepairHistoryEntry';
import type {SearchReport} from '../../src/gen/didodoVazaz/records/SearchReport';
import type {OpenUsedSparePartsReport} from '../../src/gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../src/gen/didodoVazaz/records/SparePartReportItem';
import type {VehicleAndReportsState} from '../../src/gen/didodoVazaz/records/VehicleAndReportsState';
import type {VehicleDetailsRecord} from '../../src/gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleTriage, VehicleTriageSettings} from '../../src/gen/didodoVazaz/records/VehicleTriage';
import type {Position} from '../seededRandom';

/** What the app is told when a battery compartment opens, and how it then behaves. */
export interface BatteryCompartment extends Omit<BatteryCompartmentOpening, 'vehicle_uuid' | 'notification'> {
  /** Null: never. */
  opens_after_seconds: number | null;
  /** Counted from its opening. */
  closes_after_seconds: number;
}

/** Everything about one vehicle; list, card, track and photo are answered from it. */
export interface StoredVehicle
  extends
    VehicleDetailsRecord,
    Pick<
      VehicleAndReportsState,
      'vehicle_issues_to_inspect' | 'vehicle_issues_to_resolve' | 'vehicle_resolved_issues' | 'reports'
    > {
  missing_spare_part_report?: {items: SparePartReportItem[]};
  /** What the repair under way has used so far. */
  used_spare_part_report?: OpenUsedSparePartsReport;
  vehicle_recent_track: Position[];
  /** The newest first. */
  repair_history?: RepairHistoryEntry[];
  /** Without it the status is made of the vehicle's other fields, as is the log. */
  iot_status?: IotStatus;
  display_errors?: IotLogEntry[];
  photo?: Position & {created?: number; path: string};
  rfid_tag?: string;
  is_maintenance_top_offender?: boolean;
  /** Without them the vehicle is repaired without triage. */
  triage_settings?: VehicleTriageSettings;
  /** The open one. */
  triage?: VehicleTriage;
  /** What is missing is as usual. */
  battery_compartment?: Partial<BatteryCompartment>;
  /** The opening that may still move the compartment; a test that sets `is_battery_compartment_open` ends it. */
  battery_compartment_run?: string | null;
  /** The id of the worker who collected it. */
  held_by?: number;
  /** The id of the worker who has booked it for deployment. */
  booked_by?: number;
  /** The id of the worker who has prepared it in a deploy session. */
  prepared_by?: number;
  /** The id of the worker whose safety check is open. */
  checked_by?: number;
  /** Made when first asked for. */
  search_reports?: SearchReport[];
  is_helmet_locked?: boolean;
  is_cable_locked?: boolean;
  /** What an undone collect brings back. */
  before_collect?: Partial<StoredVehicle>;
}
