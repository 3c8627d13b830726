import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';

/** A whole tile or what is sent of it. */
export type SelectedIssue = Pick<VehicleIssueToReport, 'vehicle_issue_category_id'> & {
  vehicle_issue_subcategory_id?: VehicleIssueToReport['vehicle_issue_subcategory_id'];
};

export const isSameIssue = (one: SelectedIssue, other: SelectedIssue) =>
  one.vehicle_issue_category_id === other.vehicle_issue_category_id &&
  (one.vehicle_issue_subcategory_id ?? null) === (other.vehicle_issue_subcategory_id ?? null);

/** The form in which a picked tile is sent: without a part, the key is left out. */
export const toIssueSelection = ({
  vehicle_issue_category_id,
  vehicle_issue_subcategory_id,
}: VehicleIssueToReport): VehicleIssueSelection => ({
  vehicle_issue_category_id,
  ...(vehicle_issue_subcategory_id && {vehicle_issue_subcategory_id}),
});
