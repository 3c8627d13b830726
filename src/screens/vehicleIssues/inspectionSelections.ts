import uniq from 'lodash/uniq';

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
export type PreselectedIssues = IssueSelection<SelectedSubcategory>;
export type AddedIssues = IssueSelection<AddedSubcategory>;
export type RejectedIssues = IssueSelection<SubcategoryReference>;

/** What the worker has decided about the report of a category. */
export type ReportState = 'open' | 'confirmed' | 'rejected';
export type ReportStates = Partial<Record<VehicleIssueCategoryId, ReportState>>;

export type ExistingIssue = IssueToInspect | InspectedIssue;
export const isInspected = (issue: ExistingIssue): issue is InspectedIssue =>
  'vehicle_issue_subcategory_id' in issue && Boolean(issue.vehicle_issue_subcategory_id);

const getCategoryEntries = <Entry>(selection: IssueSelection<Entry>) =>
  Object.entries(selection) as [VehicleIssueCategoryId, Entry[]][];

const countSubcategories = (selection: IssueSelection<unknown>) => Object.values(selection).flat().length;

export function composeExistingIssuesSelectValues(issues: readonly ExistingIssue[]): PreselectedIssues {
  const selection: PreselectedIssues = {};
  for (const issue of issues.filter(isInspected)) {
    (selection[issue.vehicle_issue_category_id] ??= []).push({
      vehicle_issue_subcategory_id: issue.vehicle_issue_subcategory_id,
      is_vandalized: issue.is_vandalized ?? false,
      is_resolved: Boolean(issue.resolver),
    });
  }
  return selection;
}

/**
 * Returns the categories with a report that hasn't been inspected yet. Earlier inspections may already have found issues
 * in the same category.
 */
export const getCategoryIdsToCheck = (issues: readonly ExistingIssue[]) =>
  uniq(issues.filter(issue => !isInspected(issue)).map(({vehicle_issue_category_id: id}) => id));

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

/** Returns the selection without the subcategories in `excluded`. */
export function excludeFromSelection<Entry extends SubcategoryReference>(
  selection: IssueSelection<Entry>,
  excluded: IssueSelection<SubcategoryReference>,
): IssueSelection<Entry> {
  const remaining: IssueSelection<Entry> = {};
  for (const [categoryId, entries] of getCategoryEntries(selection)) {
    const left = entries.filter(({vehicle_issue_subcategory_id: id}) => !hasSubcategory(excluded, categoryId, id));
    if (left.length > 0) remaining[categoryId] = left;
  }
  return remaining;
}

export const removeFromSelection = <Entry extends SubcategoryReference>(
  selection: IssueSelection<Entry>,
  categoryId: VehicleIssueCategoryId,
  vehicle_issue_subcategory_id: VehicleIssueSubcategoryId,
) => excludeFromSelection(selection, {[categoryId]: [{vehicle_issue_subcategory_id}]});

/** Returns the selection to show in the list: all existing and added issues, except rejected ones. */
export function mergeSelections(preselection: PreselectedIssues, additions: AddedIssues, rejections: RejectedIssues) {
  const merged = excludeFromSelection(preselection, rejections);
  for (const [categoryId, added] of getCategoryEntries(additions)) {
    merged[categoryId] = [...(merged[categoryId] ?? []), ...added];
  }
  return merged;
}

export function getReportStates(
  categoriesToCheck: readonly VehicleIssueCategoryId[],
  additions: AddedIssues,
  rejectedCategories: readonly VehicleIssueCategoryId[],
): ReportStates {
  const getState = (id: VehicleIssueCategoryId): ReportState => {
    if (additions[id]) return 'confirmed';
    return rejectedCategories.includes(id) ? 'rejected' : 'open';
  };
  return Object.fromEntries(categoriesToCheck.map(id => [id, getState(id)]));
}

/**
 * Returns how many categories are left to inspect, how many issues were added, and whether the report can be submitted.
 */
export function getInspectionProgress(reportStates: ReportStates, additions: AddedIssues, rejections: RejectedIssues) {
  const states = Object.values(reportStates);
  const openCount = states.filter(state => state === 'open').length;
  const addedCount = countSubcategories(additions);
  const canSubmit = states.length > 0 ? openCount === 0 : addedCount + countSubcategories(rejections) > 0;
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

export const composeRejectedIssues = (
  rejections: RejectedIssues,
  rejectedCategories: readonly VehicleIssueCategoryId[],
): VehicleInspectionReport['rejected_vehicle_issues'] => [
  ...rejectedCategories.map(vehicle_issue_category_id => ({vehicle_issue_category_id})),
  ...getCategoryEntries(rejections).flatMap(([vehicle_issue_category_id, entries]) =>
    entries.map(entry => ({...entry, vehicle_issue_category_id})),
  ),
];
