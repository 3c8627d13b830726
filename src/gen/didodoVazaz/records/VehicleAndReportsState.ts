import type {VehicleModel} from '../enums/VehicleModel';
import type {VehicleState} from '../enums/VehicleState';
import type {SparePartReportItem} from './SparePartReportItem';
import type {InspectedIssue, IssueToInspect, PreviousReport} from './VehicleIssueReportViews';

/** What the workshop knows about a vehicle. */
export interface VehicleAndReportsState {
  vehicle: {
    uuid?: string | null;
    state: VehicleState;
    /** Unix seconds. */
    in_state_since?: number;
    model: VehicleModel;
    /** Percent. */
    charge?: number;
    rfid_tag?: string;
  };
  vehicle_issues_to_inspect?: IssueToInspect[];
  vehicle_issues_to_resolve?: InspectedIssue[];
  vehicle_resolved_issues?: InspectedIssue[];
  reports?: PreviousReport[];
  /** Parts that the vehicle waits for. */
  missing_spare_part_report?: {items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]};
  has_critical_errors?: boolean;
  /** It comes back to the workshop again and again. */
  is_maintenance_top_offender?: boolean;
}
