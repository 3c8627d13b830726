import type {VehicleIssueCategoryId} from '../enums/VehicleIssueCategoryId';
import type {VehicleIssueSubcategoryId} from '../enums/VehicleIssueSubcategoryId';
import type {VehicleIssueTypeId} from '../enums/VehicleIssueTypeId';

export interface VehicleIssueType {
  id: VehicleIssueTypeId;
  name: string;
}

export interface VehicleIssueSubcategory {
  id: VehicleIssueSubcategoryId;
  name: string;
  can_be_vandalized: boolean;
  /** The details among which a mechanic picks one when resolving the issue. */
  issue_types?: VehicleIssueType[];
}

/** One category of the issues that can be reported on a vehicle. */
export interface VehicleIssueCategory {
  id: VehicleIssueCategoryId;
  name: string;
  subcategories: VehicleIssueSubcategory[];
}
