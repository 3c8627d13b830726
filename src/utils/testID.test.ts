import {
  getCustomTestID,
  getDisabledTestID,
  getErrorTestID,
  getExtendedTestID,
  getIndexTestID,
  getOptionCheckboxTestID,
  getOptionCheckboxTestIDs,
} from './testID';

test.each([
  [getExtendedTestID('list.row', 'fast'), 'list.row.fast'],
  [getExtendedTestID('', 'fast'), ''],
  [getExtendedTestID('list.row', undefined), ''],
  [getCustomTestID('list.row', 'fast'), 'list.row.@fast'],
  [getIndexTestID('list.row', 0), 'list.row.@0'],
  [getIndexTestID('list.row', undefined), ''],
  [getDisabledTestID('list.row'), 'list.row-disabled'],
  [getDisabledTestID(null), ''],
  [getErrorTestID('list.row'), 'list.row.error'],
  [getOptionCheckboxTestID('box'), 'box'],
  [getOptionCheckboxTestID('box', true), 'box.:checked'],
  [getOptionCheckboxTestID('box', false, true), 'box.-disabled'],
  [getOptionCheckboxTestID('box', true, true), 'box.:checked-disabled'],
])('creates the test ID "%s"', (id, expected) => expect(id).toBe(expected));

test('creates only empty test IDs from an empty one', () => {
  expect(getOptionCheckboxTestIDs('')).toEqual({default: '', checked: '', disabled: '', checkedDisabled: ''});
});
