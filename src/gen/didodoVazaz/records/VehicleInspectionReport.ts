import type {VehicleIssueSelection} from './VehicleIssueSelection';

/**
 * Result of a vehicle inspection: issues that the worker has found, and reported issues that the worker has rejected.
 */
export interface VehicleInspectionReport {
  vehicle_uuid: string;
  vehicle_issues: (Required<VehicleIssueSelection> & {is_vandalized: boolean})[];
  /** An item without a subcategory rejects the whole category. */
  rejected_vehicle_issues: VehicleIssueSelection[];
  put_to_service: boolean;
}
