import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useDispatch} from 'react-redux';

import {addReportedIssues, lockAndCompleteSafetyCheckAsyncAction} from '../../rdx/safetyCheck/actions';
import {renderInApp} from '../../testing/renderInApp';
import {Button} from '../../uikit';
import {useCompleteSafetyCheck} from './useCompleteSafetyCheck';

it('sends a check only once, and includes an issue that was selected right before', async () => {
  const issue = {vehicle_issue_category_id: 'brake'} as never;
  function SafetyCheck() {
    const dispatch = useDispatch();
    const complete = useCompleteSafetyCheck('123-456');
    return (
      <>
        <Button onPress={() => dispatch(addReportedIssues(issue))}>Brake</Button>
        <Button onPress={() => complete()}>Submit</Button>
      </>
    );
  }
  const {dispatched} = renderInApp(<SafetyCheck />);
  // React Native delivers all presses before the next render if JavaScript is busy.
  act(() => ['Brake', 'Submit', 'Submit'].forEach(text => fireEvent.press(screen.getByText(text))));
  await waitFor(() => expect(dispatched.some(lockAndCompleteSafetyCheckAsyncAction.request.match)).toBe(true));
  await act(() => new Promise<void>(resolve => setTimeout(resolve)));
  const requests = dispatched.filter(lockAndCompleteSafetyCheckAsyncAction.request.match);
  expect(requests.map(({payload}) => payload)).toEqual([{vehicle_uuid: '123-456', vehicle_issues: [issue]}]);
});
