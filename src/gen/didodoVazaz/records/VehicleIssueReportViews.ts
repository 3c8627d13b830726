import type {ReporterType} from '../enums/ReporterType';
import type {VehicleIssueCategoryId} from '../enums/VehicleIssueCategoryId';
import type {VehicleIssueSubcategoryId} from '../enums/VehicleIssueSubcategoryId';

export interface IssueReporter {
  id: number;
  first_name?: string | null;
  last_name?: string | null;
  /** Unix timestamp in seconds. */
  timestamp: number;
  notes?: string | null;
}

/** Reported category that hasn't been inspected yet. */
export interface IssueToInspect {
  vehicle_issue_category_id: VehicleIssueCategoryId;
  vehicle_issue_category_name: string;
  reporters?: IssueReporter[];
}

/** Issue that an inspection has confirmed and narrowed down to a subcategory. */
export interface InspectedIssue {
  vehicle_issue_category_id: VehicleIssueCategoryId;
  vehicle_issue_category_name: string;
  vehicle_issue_subcategory_id: VehicleIssueSubcategoryId;
  vehicle_issue_subcategory_name: string;
  /** Detail that a mechanic selected when resolving the issue. */
  vehicle_issue_type_name?: string | null;
  is_vandalized?: boolean;
  /** Only set for resolved issues. */
  resolver?: Pick<IssueReporter, 'id' | 'first_name' | 'last_name'> | null;
}

export interface PreviousReport {
  reporter: ReporterType;
  /** For example, "admin_reported_problem" or "system_too_many_errors". */
  type: string;
  /** Unix timestamp in seconds. */
  created: number;
  label: string;
  comments?: string[];
}
