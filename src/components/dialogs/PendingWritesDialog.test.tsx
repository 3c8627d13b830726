import {act, fireEvent, screen} from '@testing-library/react-native';

import {logoutAction} from '../../rdx/auth/actions';
import {reportIssuesAsyncActions} from '../../rdx/reportIssues/actions';
import {SessionActions} from '../../session/SessionActions';
import {createDeferred} from '../../testing/createDeferred';
import {renderInApp} from '../../testing/renderInApp';
import {PendingWritesDialog} from './PendingWritesDialog';

type Response = ReturnType<typeof createDeferred<never>>;

it.each<[string, boolean, (response: Response) => void]>([
  ['logs out when the pending request has succeeded', true, response => response.resolve(undefined as never)],
  ['stays logged in if the pending request fails', false, response => response.reject(new Error('NO'))],
  [
    'stays logged in if the worker cancels the logout',
    false,
    response => {
      fireEvent.press(screen.getByText('Cancel'));
      response.resolve(undefined as never);
    },
  ],
  [
    'does not log out the next worker if the session ends in the meantime',
    false,
    response => {
      screen.unmount();
      response.resolve(undefined as never);
    },
  ],
])('%s', async (_name, logsOut, end) => {
  const response = createDeferred<never>();
  const {dispatch, dispatched} = renderInApp(<PendingWritesDialog />, {
    serverApi: {rentalOrderCharger: {serviceReportIssues: () => response.promise}},
  });
  const hasLoggedOut = () => dispatched.some(SessionActions.logoutAsync.request.match);
  dispatch(reportIssuesAsyncActions.request({vehicle_uuid: 'A', vehicle_issues: [], to_collect: false}));
  expect(screen.queryByTestId($tid.components.Dialog.view)).toBeNull();

  dispatch(logoutAction());
  expect(screen.getByText('Still being sent: Report missing battery (A)')).toBeTruthy();
  expect(hasLoggedOut()).toBe(false);

  end(response);
  await act(async () => void (await new Promise(resolve => setTimeout(resolve, 20))));
  expect(hasLoggedOut()).toBe(logsOut);
});
