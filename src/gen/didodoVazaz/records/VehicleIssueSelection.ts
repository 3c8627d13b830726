import type {VehicleIssueCategoryId} from '../enums/VehicleIssueCategoryId';
import type {VehicleIssueSubcategoryId} from '../enums/VehicleIssueSubcategoryId';

/** Reported issue. The subcategory is missing if the issue has none. */
export interface VehicleIssueSelection {
  vehicle_issue_category_id: VehicleIssueCategoryId;
  vehicle_issue_subcategory_id?: VehicleIssueSubcategoryId;
}
