import type {VehicleIssueCategoryId} from '../enums/VehicleIssueCategoryId';
import type {VehicleIssueSubcategoryId} from '../enums/VehicleIssueSubcategoryId';

/** Issue that a worker reports or rejects. Without a subcategory, it refers to the whole category. */
export interface VehicleIssueSelection {
  vehicle_issue_category_id: VehicleIssueCategoryId;
  vehicle_issue_subcategory_id?: VehicleIssueSubcategoryId;
}
