import type {VehicleIssueCategoryId} from '../enums/VehicleIssueCategoryId';
import type {VehicleIssueSubcategoryId} from '../enums/VehicleIssueSubcategoryId';

/** Tile that a worker can select to report an issue. */
export interface VehicleIssueToReport {
  vehicle_issue_category_id: VehicleIssueCategoryId;
  vehicle_issue_category_name: string;
  vehicle_issue_category_image_url?: string | null;
  /** Null or missing if the tile represents the whole category. */
  vehicle_issue_subcategory_id?: VehicleIssueSubcategoryId | null;
  vehicle_issue_subcategory_name?: string | null;
  vehicle_issue_subcategory_image_url?: string | null;
}
