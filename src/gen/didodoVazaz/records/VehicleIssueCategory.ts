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
  /** Details to choose from when a mechanic resolves the issue. */
  issue_types?: VehicleIssueType[];
}

export interface VehicleIssueCategory {
  id: VehicleIssueCategoryId;
  name: string;
  subcategories: VehicleIssueSubcategory[];
}
