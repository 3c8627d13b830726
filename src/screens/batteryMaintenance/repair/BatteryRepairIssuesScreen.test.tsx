import {act, fireEvent, screen} from '@testing-library/react-native';

import type {BatteryIssueType} from '../../../gen/didodoVazaz/enums/BatteryIssueType';
import type {BatteryDetailsRecord} from '../../../gen/didodoVazaz/records/Battery';
import {loadBatteryIssueListAsyncAction} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  batteryIssueInspectAsyncAction,
  batteryLoadDetailsForServiceAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {createDeferred} from '../../../testing/createDeferred';
import {renderInApp} from '../../../testing/renderInApp';
import {BatteryRepairIssuesScreen} from './BatteryRepairIssuesScreen';

const types: BatteryIssueType[] = ['water', 'overhaul', 'missing_label'];
const createBatteryDetailsLoadedAction = (...issues: BatteryIssueType[]) =>
  batteryLoadDetailsForServiceAsyncAction.success({
    battery_details: {
      battery_state: {battery_id: '7'},
      battery_issues: issues.map(type => ({type})),
    } as BatteryDetailsRecord,
  });

it('submits only the issues that the mechanic has changed, even if a reload brings different ones', () => {
  const {dispatch, dispatched} = renderInApp(<BatteryRepairIssuesScreen />, {
    params: {scannedBatteryCode: '7'},
    actions: [
      batteryLoadDetailsForServiceAsyncAction.request({scanned_code: '7'}),
      createBatteryDetailsLoadedAction('water'),
    ],
  });
  dispatch(loadBatteryIssueListAsyncAction.success({issues: types.map(type => ({type, type_name: type}))} as never));
  fireEvent.press(screen.getByRole('checkbox', {name: 'overhaul'}));
  dispatch(createBatteryDetailsLoadedAction('missing_label'));
  fireEvent.press(screen.getByText('Submit (1)'));
  expect(dispatched.find(batteryIssueInspectAsyncAction.request.match)?.payload).toEqual({
    battery_id: '7',
    reported_issue_types: ['overhaul'],
    rejected_issue_types: [],
  });
});

it('does not show an error that arrived after the mechanic had left the screen', async () => {
  const [first, second] = [createDeferred<never>(), createDeferred<never>()];
  const load = jest.fn(() => second.promise).mockReturnValueOnce(first.promise);
  const {rerender} = renderInApp(<BatteryRepairIssuesScreen />, {
    params: {scannedBatteryCode: '7'},
    actions: [batteryLoadDetailsForServiceAsyncAction.request({scanned_code: '7'}), createBatteryDetailsLoadedAction()],
    serverApi: {rentalBatteryReport: {rentalBatteryGetIssuesList: load}},
  });
  rerender(<></>);
  await act(async () => first.reject(new Error('Offline')));
  rerender(<BatteryRepairIssuesScreen />);
  expect(screen.queryByText('Dismiss')).toBeNull();
  await act(async () => second.reject(new Error('Offline')));
  expect(screen.getByText('Dismiss')).toBeTruthy();
});
