import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';

/** Either a complete issue or only the IDs that are sent to the server. */
export type SelectedIssue = Pick<VehicleIssueToReport, 'vehicle_issue_category_id'> & {
  vehicle_issue_subcategory_id?: VehicleIssueToReport['vehicle_issue_subcategory_id'];
};

export const isSameIssue = (one: SelectedIssue, other: SelectedIssue) =>
  one.vehicle_issue_category_id === other.vehicle_issue_category_id &&
  (one.vehicle_issue_subcategory_id ?? null) === (other.vehicle_issue_subcategory_id ?? null);

/** Adds the issue to the selected ones, or removes it if it's already selected. */
export const toggleIssue = (selectedIssues: VehicleIssueToReport[], issue: VehicleIssueToReport) =>
  selectedIssues.some(selectedIssue => isSameIssue(selectedIssue, issue))
    ? selectedIssues.filter(selectedIssue => !isSameIssue(selectedIssue, issue))
    : [...selectedIssues, issue];

/** Converts an issue to the format that the server expects. Omits the subcategory if the issue has none. */
export const toIssueSelection = ({
  vehicle_issue_category_id,
  vehicle_issue_subcategory_id,
}: VehicleIssueToReport): VehicleIssueSelection => ({
  vehicle_issue_category_id,
  ...(vehicle_issue_subcategory_id && {vehicle_issue_subcategory_id}),
});
