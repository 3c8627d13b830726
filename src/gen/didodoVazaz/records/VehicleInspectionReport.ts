import type {VehicleIssueSelection} from './VehicleIssueSelection';

/** What a worker has found on a vehicle, compared with what was reported. */
export interface VehicleInspectionReport {
  vehicle_uuid: string;
  vehicle_issues: (Required<VehicleIssueSelection> & {is_vandalized: boolean})[];
  /** Without a subcategory, the whole reported category is rejected. */
  rejected_vehicle_issues: VehicleIssueSelection[];
  put_to_service: boolean;
}
