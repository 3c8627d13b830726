import type {VehicleIssueCategoryId} from '../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import type {VehicleIssueSubcategoryId} from '../../gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import type {VehicleInspectionReport} from '../../gen/didodoVazaz/records/VehicleInspectionReport';
import type {InspectedIssue, IssueToInspect} from '../../gen/didodoVazaz/records/VehicleIssueReportViews';

interface SubcategoryReference {
  vehicle_issue_subcategory_id: VehicleIssueSubcategoryId;
}

interface AddedSubcategory extends SubcategoryReference {
  is_vandalized: boolean;
}

export interface SelectedSubcategory extends AddedSubcategory {
  is_resolved?: boolean;
}

/** Selected subcategories, keyed by the ID of their category. */
type IssueSelection<Entry> = Partial<Record<VehicleIssueCategoryId, Entry[]>>;
/** An empty list means that the category was reported but not inspected yet. */
export type PreselectedIssues = IssueSelection<SelectedSubcategory>;
export type AddedIssues = IssueSelection<AddedSubcategory>;
/** An empty list means that the whole category is rejected. */
export type RejectedIssues = IssueSelection<SubcategoryReference>;

export type ExistingIssue = IssueToInspect | InspectedIssue;

const getCategoryEntries = <Entry>(selection: IssueSelection<Entry>) =>
  Object.entries(selection) as [VehicleIssueCategoryId, Entry[]][];

const countSubcategories = (selection: IssueSelection<unknown>) => Object.values(selection).flat().length;

export function composeExistingIssuesSelectValues(issues: readonly ExistingIssue[]): PreselectedIssues {
  const selection: PreselectedIssues = {};
  for (const issue of issues) {
    const entries = (selection[issue.vehicle_issue_category_id] ??= []);
    if ('vehicle_issue_subcategory_id' in issue && issue.vehicle_issue_subcategory_id) {
      entries.push({
        vehicle_issue_subcategory_id: issue.vehicle_issue_subcategory_id,
        is_vandalized: issue.is_vandalized ?? false,
        is_resolved: Boolean(issue.resolver),
      });
    }
  }
  return selection;
}

export const getCategoryIdsToCheck = (preselection: PreselectedIssues) =>
  getCategoryEntries(preselection)
    .filter(([, entries]) => entries.length === 0)
    .map(([categoryId]) => categoryId);

export const hasSubcategory = (
  selection: IssueSelection<SubcategoryReference>,
  categoryId: VehicleIssueCategoryId,
  subcategoryId: VehicleIssueSubcategoryId,
) => Boolean(selection[categoryId]?.some(({vehicle_issue_subcategory_id: id}) => id === subcategoryId));

export const addToSelection = <Entry>(
  selection: IssueSelection<Entry>,
  categoryId: VehicleIssueCategoryId,
  entry: Entry,
): IssueSelection<Entry> => ({...selection, [categoryId]: [...(selection[categoryId] ?? []), entry]});

export function removeFromSelection<Entry extends SubcategoryReference>(
  selection: IssueSelection<Entry>,
  categoryId: VehicleIssueCategoryId,
  subcategoryId: VehicleIssueSubcategoryId,
): IssueSelection<Entry> {
  const {[categoryId]: entries = [], ...others} = selection;
  const left = entries.filter(({vehicle_issue_subcategory_id: id}) => id !== subcategoryId);
  return (left.length > 0 ? {...others, [categoryId]: left} : others) as IssueSelection<Entry>;
}

/**
 * Returns the added issues that the server hasn't saved yet. If an earlier response was lost, some may already have
 * been saved.
 */
export const findUnsavedAdditions = (additions: AddedIssues, preselection: PreselectedIssues): AddedIssues =>
  getCategoryEntries(preselection).reduce(
    (left, [categoryId, entries]) =>
      entries.reduce((rest, entry) => removeFromSelection(rest, categoryId, entry.vehicle_issue_subcategory_id), left),
    additions,
  );

/** Returns the selection to show in the list: all reported and added issues, except rejected ones. */
export function mergeSelections(preselection: PreselectedIssues, additions: AddedIssues, rejections: RejectedIssues) {
  const merged: PreselectedIssues = {...preselection};
  for (const [categoryId, rejected] of getCategoryEntries(rejections)) {
    const entries = merged[categoryId];
    if (!entries) continue;
    const left = entries.filter(entry => !rejected.some(one => isSameSubcategory(one, entry)));
    if (left.length > 0) merged[categoryId] = left;
    else delete merged[categoryId];
  }
  for (const [categoryId, added] of getCategoryEntries(additions)) {
    merged[categoryId] = [...(merged[categoryId] ?? []), ...added];
  }
  return merged;
}

const isSameSubcategory = (one: SubcategoryReference, other: SubcategoryReference) =>
  one.vehicle_issue_subcategory_id === other.vehicle_issue_subcategory_id;

/**
 * Returns how many categories are left to inspect, how many issues were added, and whether the report can be submitted.
 */
export function getInspectionProgress(
  preselection: PreselectedIssues,
  additions: AddedIssues,
  rejections: RejectedIssues,
) {
  const categoriesToCheck = getCategoryIdsToCheck(preselection);
  const openCount = categoriesToCheck.filter(id => !additions[id] && !rejections[id]).length;
  const addedCount = countSubcategories(additions);
  const canSubmit = categoriesToCheck.length > 0 ? openCount === 0 : addedCount + countSubcategories(rejections) > 0;
  return {openCount, addedCount, canSubmit};
}

export const composeReportedIssues = (additions: AddedIssues): VehicleInspectionReport['vehicle_issues'] =>
  getCategoryEntries(additions).flatMap(([vehicle_issue_category_id, entries]) =>
    entries.map(({vehicle_issue_subcategory_id, is_vandalized}) => ({
      is_vandalized,
      vehicle_issue_subcategory_id,
      vehicle_issue_category_id,
    })),
  );

export const composeRejectedIssues = (rejections: RejectedIssues): VehicleInspectionReport['rejected_vehicle_issues'] =>
  getCategoryEntries(rejections).flatMap(([vehicle_issue_category_id, entries]) =>
    entries.length > 0 ? entries.map(entry => ({...entry, vehicle_issue_category_id})) : [{vehicle_issue_category_id}],
  );
