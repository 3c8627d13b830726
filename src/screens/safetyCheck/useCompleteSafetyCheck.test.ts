import {act} from '@testing-library/react-native';

import {addReportedIssues, lockAndCompleteSafetyCheckAsyncAction} from '../../rdx/safetyCheck/actions';
import {renderHookInApp} from '../../testing/renderInApp';
import {useCompleteSafetyCheck} from './useCompleteSafetyCheck';

it('sends a check only once, and includes an issue that was selected before the next render', () => {
  const {result, store, dispatched} = renderHookInApp(() => useCompleteSafetyCheck('123-456'));
  const issue = {vehicle_issue_category_id: 'brake'} as never;
  act(() => {
    store.dispatch(addReportedIssues(issue));
    result.current();
    result.current();
  });
  const requests = dispatched.filter(lockAndCompleteSafetyCheckAsyncAction.request.match);
  expect(requests.map(({payload}) => payload)).toEqual([{vehicle_uuid: '123-456', vehicle_issues: [issue]}]);
});
