import {
  composeExistingIssuesSelectValues,
  composeRejectedIssues,
  type ExistingIssue,
  findUnsavedAdditions,
  getInspectionProgress,
  mergeSelections,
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
    {openCount: 1, addedCount: 0, canSubmit: false},
    ['motor'],
  ],
  ['a confirmed report', [motorIssue], {motor: [added]}, {}, {openCount: 0, addedCount: 1, canSubmit: true}, ['motor']],
  ['a rejected report', [motorIssue], {}, {motor: []}, {openCount: 0, addedCount: 0, canSubmit: true}, []],
  ['a rejected report with an added issue', [motorIssue], {motor: [added]}, {motor: []}, {canSubmit: true}, ['motor']],
  [
    'an inspected category',
    [brakesIssue, brakeLeverIssue],
    {},
    {},
    {openCount: 0, canSubmit: false},
    ['brakes_system'],
  ],
  ['a removed issue', [brakeLeverIssue], {}, {brakes_system: [removed]}, {addedCount: 0, canSubmit: true}, []],
  [
    'a removed issue that is no longer on record',
    [brakesIssue],
    {},
    {brakes_system: [removed]},
    {openCount: 0, canSubmit: true},
    [],
  ],
  ['an empty report', [], {}, {}, {openCount: 0, canSubmit: false}, []],
])('calculates progress and selection for %s', (_, issues, additions, rejections, progress, shown) => {
  const preselection = composeExistingIssuesSelectValues(issues as unknown as ExistingIssue[]);
  expect(getInspectionProgress(preselection, additions, rejections)).toMatchObject(progress);
  expect(Object.keys(mergeSelections(preselection, additions, rejections))).toEqual(shown);
});

it('sends a rejected category on its own, and a removed issue with its subcategory', () => {
  expect(composeRejectedIssues({motor: [], brakes_system: [removed]})).toEqual([
    {vehicle_issue_category_id: 'motor'},
    brakeLeverIssue,
  ]);
});

it('does not add issues that are already on record', () => {
  const lamp = {vehicle_issue_subcategory_id: 'light_rear', is_vandalized: false} as const;
  const preselection = composeExistingIssuesSelectValues([brakeLeverIssue, brakesIssue] as unknown as ExistingIssue[]);
  expect(
    findUnsavedAdditions(
      {brakes_system: [{...removed, is_vandalized: true}], lights_and_reflectors: [lamp]},
      preselection,
    ),
  ).toEqual({lights_and_reflectors: [lamp]});
});
