import {act, fireEvent, screen} from '@testing-library/react-native';
import {createIntl} from 'react-intl';

import type {VehicleAndReportsState} from '../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {InspectedIssue} from '../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {appStateChangedAction} from '../../rdx/appState/actions';
import {openBatteryCompartmentAsyncActions} from '../../rdx/collection/swapBattery/actions';
import {iotStatusAsyncActions} from '../../rdx/service/iotLogs/actions';
import {reportVehicleInspectionAsyncAction} from '../../rdx/service/reportVehicleInspection/actions';
import {
  beingServicedAsyncActions,
  pauseRepairAction,
  toCollectedV2AsyncAction,
} from '../../rdx/service/transitions/actions';
import {fetchVehicleTriageOpenAction} from '../../rdx/service/triage/actions';
import {vehicleStateAsyncActions, vehicleStateForRepairAsyncActions} from '../../rdx/service/vehicleAndReports/actions';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {takePhotoAsyncAction} from '../../rdx/vehicle/equipment/actions';
import {renderInApp} from '../../testing/renderInApp';
import {formatRepairDistanceToNow} from './actions/formatRepairDistanceToNow';
import {RepairActionButtons} from './actions/RepairActionButtons';
import {RepairCardScreen} from './RepairCardScreen';
import {EndRepairSummaryScreen} from './summaries/EndRepairSummaryScreen';
import {PauseRepairSummaryScreen} from './summaries/PauseRepairSummaryScreen';

const createTestVehicle = (state: string, in_state_since?: number) =>
  ({uuid: 'A', state, in_state_since}) as VehicleAndReportsState['vehicle'];
const createVehicleLoadedAction = (state: string) =>
  vehicleStateForRepairAsyncActions.success({vehicle: createTestVehicle(state)});

const SECONDS_PER_HOUR = 3600;
it.each([
  [7 * 60 + 5, '07:05'],
  [SECONDS_PER_HOUR - 1, '59:59'],
  [2 * SECONDS_PER_HOUR - 60, '1 hour'],
  [23 * SECONDS_PER_HOUR, '23 hours'],
  [47 * SECONDS_PER_HOUR, '1 day'],
  [800 * 24 * SECONDS_PER_HOUR, '2 years'],
  [5 * SECONDS_PER_HOUR, '5 часов', 'ru'],
])('formats a repair duration of %d seconds as %s', (seconds, expected, locale = 'en') => {
  const since = new Date(Date.now() - seconds * 1000);
  expect(formatRepairDistanceToNow(since, createIntl({locale, onError: () => {}}))).toBe(expected);
});

const createTriageLoadedAction = (enabled: boolean, open: object | null) =>
  fetchVehicleTriageOpenAction.success({settings: {enabled, options: ['easy']}, triage: open as never});
const triageRequestAction = fetchVehicleTriageOpenAction.request({vehicle_uuid: 'A'});
const triageLoadFailureAction = fetchVehicleTriageOpenAction.failure(new Error('No signal'));

it.each([
  ['collected', [], ['To service', 'Vehicle OK']],
  [
    'waiting_for_deployment',
    [createTriageLoadedAction(true, {triage_complexity: 'easy'})],
    ['To service', 'Vehicle OK'],
  ],
  ['waiting_for_service', [createTriageLoadedAction(false, null)], ['Start repair']],
  ['waiting_for_service', [createTriageLoadedAction(true, null)], ['Assign difficulty level']],
  ['being_serviced', [createTriageLoadedAction(true, null)], ['End repair']],
  [
    'waiting_for_service',
    [createTriageLoadedAction(true, null), triageRequestAction, triageLoadFailureAction],
    ['Assign difficulty level'],
  ],
  ['on_hold', [triageRequestAction], []],
])('a vehicle in state %s after the actions %j shows the buttons %j', (state, actions, expected) => {
  renderInApp(<RepairActionButtons vehicle={createTestVehicle(state)} />, {actions});
  const intlIds = ['To service', 'Vehicle OK', 'Start repair', 'End repair', 'Assign difficulty level', /Pause/];
  expect(intlIds.filter(text => screen.queryByText(text))).toEqual(expected);
});

it('keeps the pause button mounted during a reload, so that a press in progress is not lost', () => {
  const createButtons = () => <RepairActionButtons vehicle={createTestVehicle('being_serviced', 1)} />;
  const {rerender} = renderInApp(createButtons());
  const getButton = () => screen.getByTestId($tid.screens.RepairCardScreen.pauseRepairButton);
  const button = getButton();
  rerender(createButtons());
  expect(getButton()).toBe(button);
});

it('disables buttons until the data that they need has loaded', () => {
  const {dispatch} = renderInApp(<RepairCardScreen />, {
    actions: [createVehicleLoadedAction('collected'), triageRequestAction],
  });
  const buttons = ['Ring', 'Unlock'];
  buttons.forEach(text => expect(screen.getByText(text)).toBeDisabled());
  const details = {vehicle_id: 1, uuid: 'A', vehicle_model: 'x9', features: []} as unknown as VehicleDetailsRecord;
  dispatch(getVehicleDetailsAsyncAction.success({vehicleHandle: {type: 'uuid', value: 'A'}, details}));
  buttons.forEach(text => expect(screen.getByText(text)).toBeEnabled());

  const triageButton = () => screen.getByRole('button', {name: 'Assign difficulty level'});
  fireEvent.press(triageButton());
  expect(screen.queryByText('Easy fix')).toBeNull();
  dispatch(createTriageLoadedAction(true, null));
  fireEvent.press(triageButton());
  expect(screen.getByText('Easy fix')).toBeTruthy();
});

it('refreshes the card once for each event that may have changed the vehicle', () => {
  const {dispatch, dispatched} = renderInApp(<RepairCardScreen />, {
    actions: [appStateChangedAction('active'), createVehicleLoadedAction('waiting_for_service')],
  });
  const countRefreshes = () => dispatched.filter(action => getVehicleDetailsAsyncAction.request.match(action)).length;
  expect(countRefreshes()).toBe(1);
  dispatch(createVehicleLoadedAction('waiting_for_service'));
  expect(countRefreshes()).toBe(1);
  dispatch(appStateChangedAction('background'));
  dispatch(appStateChangedAction('active'));
  expect(countRefreshes()).toBe(2);
  dispatch(beingServicedAsyncActions.success('A'));
  expect(countRefreshes()).toBe(3);
});

it('dismisses all errors with one dialog, and ignores the success of an earlier repair', () => {
  const {dispatch} = renderInApp(<RepairCardScreen />, {
    actions: [pauseRepairAction.success(undefined), createVehicleLoadedAction('being_serviced')],
  });
  expect(screen.queryByText('Repair paused')).toBeNull();
  dispatch(openBatteryCompartmentAsyncActions.failure(new Error('Hatch jammed')));
  expect(screen.getByText('Hatch jammed')).toBeTruthy();
  dispatch(takePhotoAsyncAction.failure(new Error('No photo')));
  dispatch(beingServicedAsyncActions.failure(new Error('Start refused')));
  expect(screen.getByText('Start refused')).toBeTruthy();
  fireEvent.press(screen.getByText('Dismiss'));
  expect(screen.queryByText(/Start refused|No photo|Hatch jammed/)).toBeNull();
});

it.each([
  ['paused', PauseRepairSummaryScreen, 'Pause repair', pauseRepairAction],
  ['ended', EndRepairSummaryScreen, 'Continue', toCollectedV2AsyncAction],
])('ignores a press on the summary after the repair was %s', (_, SummaryScreen, button, {request, success}) => {
  // The summary then returns to the card, which doesn't exist in this test.
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const {dispatch, dispatched} = renderInApp(<SummaryScreen />, {
    actions: [createVehicleLoadedAction('being_serviced')],
  });
  const press = () => fireEvent.press(screen.getByRole('button', {name: button}));
  press();
  press();
  dispatch(success(undefined));
  press();
  expect(dispatched.filter(request.match)).toHaveLength(1);
});

it('shows an error if a reload leaves the card empty, and reloads the vehicle on pull-to-refresh', () => {
  const {dispatch, dispatched} = renderInApp(<RepairCardScreen />, {
    actions: [createVehicleLoadedAction('waiting_for_service')],
  });
  const vehicle_handle = {type: 'uuid', value: 'A'} as const;
  dispatch(vehicleStateAsyncActions.request({vehicle_handle, inBackground: true}));
  dispatch(vehicleStateAsyncActions.failure(new Error('Old news')));
  dispatch(vehicleStateAsyncActions.request({vehicle_handle}));
  expect(screen.queryByText('Old news')).toBeNull();
  dispatch(vehicleStateAsyncActions.failure(new Error('No signal')));
  fireEvent.press(screen.getByText('Dismiss'));
  expect(screen.queryByText('No signal')).toBeNull();
  dispatched.length = 0;
  const {refreshControl} = screen.getByTestId($tid.screens.RepairCardScreen.scrollView).props;
  act(() => refreshControl.props.onRefresh());
  expect(dispatched.find(getVehicleDetailsAsyncAction.request.match)?.payload).toMatchObject({
    vehicleHandle: vehicle_handle,
    isVehicleStateRequired: true,
  });
  expect(dispatched.find(iotStatusAsyncActions.request.match)?.payload).toEqual({vehicle_uuid: 'A'});
  const error = new Error('Still no signal');
  dispatch(getVehicleDetailsAsyncAction.failure({vehicleHandle: vehicle_handle, error, inBackground: true}));
  fireEvent.press(screen.getByText('Dismiss'));
  expect(screen.queryByText('Still no signal')).toBeNull();
});

it.each([
  ['IOT Logs', undefined],
  ['Vehicle has no active IOT error', ''],
  ['E21', '21'],
  ['E7', '7'],
])('shows "%s" if the IoT status contains the error code %j', (expected, scooterError) => {
  const {dispatch} = renderInApp(<RepairCardScreen />, {actions: [createVehicleLoadedAction('being_serviced')]});
  const display_errors = ['E12', 'E21'].map(errorKey => ({errorKey, timestamp: 1}));
  dispatch(
    scooterError === undefined
      ? iotStatusAsyncActions.failure(new Error('No signal'))
      : iotStatusAsyncActions.success({status: {scooterError}, display_errors, isFreshUpdate: true}),
  );
  expect(
    ['IOT Logs', 'Vehicle has no active IOT error', 'E12', 'E21', 'E7'].filter(text => screen.queryByText(text)),
  ).toEqual([expected]);
});

it('does not end a repair with missing parts, even before the list of parts has loaded', () => {
  const missing_spare_part_report = {items: [{item_id: 'P', quantity: 1}]};
  renderInApp(<RepairCardScreen />, {
    actions: [
      vehicleStateForRepairAsyncActions.success({
        vehicle: createTestVehicle('being_serviced'),
        missing_spare_part_report,
      }),
    ],
  });
  fireEvent.press(screen.getByText('End repair'));
  expect(screen.getByText(/There are spare parts marked as missing/)).toBeTruthy();
});

it('lets the mechanic resolve an issue that was resolved before and then found again', () => {
  const issue = {vehicle_issue_category_id: 'motor', vehicle_issue_subcategory_id: 'motor'} as InspectedIssue;
  renderInApp(<RepairCardScreen />, {
    actions: [
      vehicleStateForRepairAsyncActions.success({
        vehicle: createTestVehicle('being_serviced'),
        vehicle_issues_to_resolve: [issue],
        vehicle_resolved_issues: [{...issue}],
      }),
    ],
  });
  const [open, resolved] = screen.getAllByTestId($tid.components.ReportsListItem.checkbox);
  expect(open).toBeEnabled();
  expect(resolved).toBeDisabled();
});

it('shows a previous report without comments, and an issue without reporters', () => {
  renderInApp(<RepairCardScreen />, {
    actions: [
      vehicleStateForRepairAsyncActions.success({
        vehicle: createTestVehicle('being_serviced'),
        reports: [{reporter: 'client', type: 'reported_problem', created: 1, label: 'Flat tire'}],
        vehicle_issues_to_inspect: [{vehicle_issue_category_id: 'motor', vehicle_issue_category_name: 'Motor'}],
      }),
    ],
  });
  expect(screen.getByText(/Flat tire/)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', {name: 'Info'}));
  expect(screen.getByText('OK')).toBeTruthy();
});

it('does not start a repair until the vehicle has been reloaded after an inspection', async () => {
  const report = {vehicle_uuid: 'A', vehicle_issues: [], rejected_vehicle_issues: [], put_to_service: true};
  const issue = {vehicle_issue_category_id: 'motor', vehicle_issue_subcategory_id: 'motor'} as InspectedIssue;
  const serviceGetVehicleState = jest
    .fn()
    .mockRejectedValueOnce(new Error('No signal'))
    .mockResolvedValue({vehicle: createTestVehicle('waiting_for_service'), vehicle_issues_to_resolve: [issue]});
  const {dispatch, dispatched} = renderInApp(<RepairCardScreen />, {
    actions: [createVehicleLoadedAction('waiting_for_service')],
    serverApi: {
      rentalOrderCharger: {
        serviceGetVehicleState,
        serviceReportVehicleInspection: async () => ({}),
        vehicleGetVehicleIssueCategoriesAndSubcategories: async () => ({categories: []}),
      },
    },
  });
  const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
  dispatch(reportVehicleInspectionAsyncAction.request(report));
  await press('Start repair');
  expect(screen.getByText('No signal')).toBeTruthy();
  await press('Dismiss');
  await press('Start repair');
  expect(dispatched.some(beingServicedAsyncActions.request.match)).toBe(false);
  await press('Start repair');
  expect(dispatched.some(beingServicedAsyncActions.request.match)).toBe(true);
});

it('reloads the vehicle if the mechanic tries to pause a repair that was just paused', () => {
  const {dispatch, dispatched} = renderInApp(<RepairCardScreen />, {
    actions: [vehicleStateForRepairAsyncActions.success({vehicle: createTestVehicle('being_serviced', 1)})],
  });
  dispatch(pauseRepairAction.success(undefined));
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(screen.getByTestId($tid.screens.RepairCardScreen.pauseRepairButton));
  expect(dispatched.some(vehicleStateAsyncActions.request.match)).toBe(true);
});
