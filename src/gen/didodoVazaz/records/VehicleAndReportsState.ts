import type {VehicleModel} from '../enums/VehicleModel';
import type {VehicleState} from '../enums/VehicleState';
import type {FreeRecord} from './freeForm';
import type {SparePartReportItem} from './SparePartReportItem';

/** What the workshop knows about a vehicle. */
export interface VehicleAndReportsState {
  vehicle: {
    uuid: string | null;
    state: VehicleState;
    /** Unix seconds. */
    in_state_since?: number;
    model: VehicleModel;
    /** Percent. */
    charge?: number;
    rfid_tag?: string;
  };
  vehicle_issues_to_inspect?: FreeRecord[];
  vehicle_issues_to_resolve?: FreeRecord[];
  vehicle_resolved_issues?: FreeRecord[];
  reports?: FreeRecord[];
  /** Parts that the vehicle waits for. */
  missing_spare_part_report?: {items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]};
}
