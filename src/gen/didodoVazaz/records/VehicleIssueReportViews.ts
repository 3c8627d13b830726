import type {ReporterType} from '../enums/ReporterType';
import type {VehicleIssueCategoryId} from '../enums/VehicleIssueCategoryId';
import type {VehicleIssueSubcategoryId} from '../enums/VehicleIssueSubcategoryId';

export interface IssueReporter {
  id: number;
  first_name?: string | null;
  last_name?: string | null;
  /** Unix seconds. */
  timestamp: number;
  notes?: string | null;
}

/** A category that was reported and that nobody has inspected yet. */
export interface IssueToInspect {
  vehicle_issue_category_id: VehicleIssueCategoryId;
  vehicle_issue_category_name: string;
  reporters: IssueReporter[];
}

/** An issue that an inspection has confirmed down to the part. */
export interface InspectedIssue {
  vehicle_issue_category_id: VehicleIssueCategoryId;
  vehicle_issue_category_name: string;
  vehicle_issue_subcategory_id: VehicleIssueSubcategoryId;
  vehicle_issue_subcategory_name: string;
  /** What a mechanic has chosen when resolving it. */
  vehicle_issue_type_name?: string | null;
  is_vandalized?: boolean;
  /** Only a resolved issue has one. */
  resolver?: Pick<IssueReporter, 'id' | 'first_name' | 'last_name'> | null;
}

export interface PreviousReport {
  reporter: ReporterType;
  /** Such as "admin_reported_problem" or "system_too_many_errors". */
  type: string;
  /** Unix seconds. */
  created: number;
  label: string;
  comments: string[];
}
