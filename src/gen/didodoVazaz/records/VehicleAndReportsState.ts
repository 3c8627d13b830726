import type {VehicleModel} from '../enums/VehicleModel';
import type {VehicleState} from '../enums/VehicleState';
import type {SparePartReportItem} from './SparePartReportItem';
import type {InspectedIssue, IssueToInspect, PreviousReport} from './VehicleIssueReportViews';

/** Data about a vehicle in the workshop. */
export interface VehicleAndReportsState {
  vehicle: {
    uuid?: string | null;
    state: VehicleState;
    /** Unix timestamp in seconds. */
    in_state_since?: number;
    model: VehicleModel;
    /** In percent. */
    charge?: number;
    rfid_tag?: string;
  };
  vehicle_issues_to_inspect?: IssueToInspect[];
  vehicle_issues_to_resolve?: InspectedIssue[];
  vehicle_resolved_issues?: InspectedIssue[];
  reports?: PreviousReport[];
  /** Spare parts that the vehicle is waiting for. */
  missing_spare_part_report?: {items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]};
  has_critical_errors?: boolean;
  /** True if the vehicle needs repairs unusually often. */
  is_maintenance_top_offender?: boolean;
}
