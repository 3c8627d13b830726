import type {VehicleIssueCategoryId} from '../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {
  type AddedIssues,
  composeExistingIssuesSelectValues,
  composeRejectedIssues,
  excludeFromSelection,
  type ExistingIssue,
  getCategoryIdsToCheck,
  getInspectionProgress,
  getReportStates,
  mergeSelections,
  type RejectedIssues,
} from './inspectionSelections';

const motorIssue = {vehicle_issue_category_id: 'motor', reporters: []};
const brakesIssue = {vehicle_issue_category_id: 'brakes_system', reporters: []};
const brakeLeverIssue = {vehicle_issue_category_id: 'brakes_system', vehicle_issue_subcategory_id: 'brake_lever_left'};
const added = {vehicle_issue_subcategory_id: 'motor', is_vandalized: false} as const;
const removed = {vehicle_issue_subcategory_id: 'brake_lever_left'} as const;

it.each([
  [
    'a report that was not inspected yet',
    [motorIssue],
    {},
    {},
    [],
    {openCount: 1, addedCount: 0, canSubmit: false},
    [],
  ],
  ['a confirmed report', [motorIssue], {motor: [added]}, {}, [], {openCount: 0, canSubmit: true}, ['motor']],
  ['a rejected report', [motorIssue], {}, {}, ['motor'], {openCount: 0, addedCount: 0, canSubmit: true}, []],
  [
    'a rejected report with an added issue',
    [motorIssue],
    {motor: [added]},
    {},
    ['motor'],
    {canSubmit: true},
    ['motor'],
  ],
  ['an inspected issue', [brakeLeverIssue], {}, {}, [], {openCount: 0, canSubmit: false}, ['brakes_system']],
  [
    'a new report about a category with an inspected issue',
    [brakesIssue, brakeLeverIssue],
    {},
    {},
    [],
    {openCount: 1, canSubmit: false},
    ['brakes_system'],
  ],
  ['a removed issue', [brakeLeverIssue], {}, {brakes_system: [removed]}, [], {addedCount: 0, canSubmit: true}, []],
  [
    'a removed issue and a new report about its category',
    [brakesIssue, brakeLeverIssue],
    {},
    {brakes_system: [removed]},
    [],
    {openCount: 1, canSubmit: false},
    [],
  ],
  ['an empty report', [], {}, {}, [], {openCount: 0, canSubmit: false}, []],
] as [string, object[], AddedIssues, RejectedIssues, VehicleIssueCategoryId[], object, string[]][])(
  'calculates progress and selection for %s',
  (_, existing, additions, rejections, rejectedCategories, progress, shown) => {
    const issues = existing as ExistingIssue[];
    const reportStates = getReportStates(getCategoryIdsToCheck(issues), additions, rejectedCategories);
    expect(getInspectionProgress(reportStates, additions, rejections)).toMatchObject(progress);
    const selection = mergeSelections(composeExistingIssuesSelectValues(issues), additions, rejections);
    expect(Object.keys(selection)).toEqual(shown);
  },
);

it('sends a rejected category on its own, and a removed issue with its subcategory', () => {
  expect(composeRejectedIssues({brakes_system: [removed]}, ['motor'])).toEqual([
    {vehicle_issue_category_id: 'motor'},
    brakeLeverIssue,
  ]);
});

it('does not add issues that are already on record', () => {
  const lamp = {vehicle_issue_subcategory_id: 'light_rear', is_vandalized: false} as const;
  const additions: AddedIssues = {
    brakes_system: [{...removed, is_vandalized: true}],
    lights_and_reflectors: [lamp],
  };
  const preselection = composeExistingIssuesSelectValues([brakeLeverIssue, brakesIssue] as unknown as ExistingIssue[]);
  expect(excludeFromSelection(additions, preselection)).toEqual({lights_and_reflectors: [lamp]});
});
