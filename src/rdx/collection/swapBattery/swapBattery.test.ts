import {applyMiddleware, legacy_createStore as createStore} from 'redux';
import {combineEpics} from 'redux-observable';

import {navigationService} from '../../../app/navigation/navigationService';
import {appStateChangedAction} from '../../appState/actions';
import {rootReducer} from '../../rootReducer';
import {createEpicMiddleware} from '../../store/createEpicMiddleware';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {selectVehicleDetailsByIdentifier} from '../../vehicle/details/selectors';
import {vehicleEpic} from '../../vehicle/epics';
import {makeVehicleHandleForId} from '../../vehicle/vehicleHandles';
import {openBatteryCompartmentAction} from './actions';
import {swapBatteryEpic} from './epics';
import {
  selectBatterySwapCompletionNotification,
  selectIsBlockedByOpenCompartment,
  selectIsOpenCompartmentStarted,
  selectLastOpenCompartmentVehicleUuid,
  selectOpenCompartmentError,
} from './selectors';

const uuid = '123-456';
const notification = {type: 'battery_return_report_notification', title: 'Last', text: 'Return them'};
const compartmentOpeningResponse = {
  vehicle_uuid: uuid,
  should_block_screen: true,
  should_block_screen_immediately: false,
  check_block_timeout: 20,
  report_issue_timeout: 60,
};

const vehicleOpenBatteryCompartment = jest.fn();
const vehicleGetDetailsByIdentifier = jest.fn();
const captureException = jest.fn();
let isOpen: boolean;
let responseTimeMs: number;
let replace: jest.SpyInstance;
let openRoutes: string[];

function createStoreWithEpics() {
  const serverApi = {rentalOrderCharger: {vehicleOpenBatteryCompartment, vehicleGetDetailsByIdentifier}};
  const epics = createEpicMiddleware({dependencies: {serverApi, crashReporter: {captureException}}} as never);
  const store = createStore(rootReducer, applyMiddleware(epics as never));
  epics.run(combineEpics(swapBatteryEpic, vehicleEpic) as never);
  return store;
}
const advanceTime = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const countDetailsRequests = () => vehicleGetDetailsByIdentifier.mock.calls.length;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  isOpen = false;
  responseTimeMs = 10;
  openRoutes = [];
  vehicleOpenBatteryCompartment.mockResolvedValue(compartmentOpeningResponse);
  vehicleGetDetailsByIdentifier.mockImplementation(async ({vehicle_handle: {value}}) => {
    await new Promise(resolve => setTimeout(resolve, responseTimeMs));
    return value === 12
      ? {vehicle_id: 12, uuid: '222-333'}
      : {vehicle_id: 11, uuid, is_battery_compartment_open: isOpen};
  });
  jest.spyOn(navigationService, 'getOpenRouteNames').mockImplementation(() => openRoutes);
  replace = jest.spyOn(navigationService, 'replace').mockImplementation(name => void openRoutes.push(name));
});
afterEach(() => jest.useRealTimers());

it('checks five times whether the compartment has opened, ignores further taps, and then fails', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(4990);
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  expect(countDetailsRequests()).toBe(5);
  expect(selectIsOpenCompartmentStarted(getState())).toBe(true);
  await advanceTime(20);
  const error = new Error('Failed to open compartment');
  expect(selectOpenCompartmentError(getState())).toEqual(error);
  expect(captureException.mock.calls).toEqual([[error, {key: 'vehicle_id', value: 11}]]);
  expect(vehicleOpenBatteryCompartment).toHaveBeenCalledTimes(1);
  expect(replace).not.toHaveBeenCalled();
});

it('does not fail before the final check has completed, even if an earlier response was slow', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  responseTimeMs = 7500;
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(100);
  responseTimeMs = 10;
  // The slow response still reports a closed compartment.
  await advanceTime(7500);
  isOpen = true;
  expect(selectIsOpenCompartmentStarted(getState())).toBe(true);
  await advanceTime(2000);
  expect(selectOpenCompartmentError(getState())).toBeUndefined();
  expect(replace).toHaveBeenCalledTimes(1);
});

it.each([
  ['does not fail if the compartment may have been opened and closed while the phone was locked', 60_000, false],
  ['fails if the worker was away too briefly to have swapped the battery', 1000, true],
])('%s', async (_title, absenceMs, shouldFail) => {
  const {dispatch, getState} = createStoreWithEpics();
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(1500);
  dispatch(appStateChangedAction('background'));
  // The clock runs, but no timers.
  jest.setSystemTime(Date.now() + absenceMs);
  dispatch(appStateChangedAction('active'));
  await advanceTime(4000);
  expect(selectIsOpenCompartmentStarted(getState())).toBe(false);
  expect(Boolean(selectOpenCompartmentError(getState()))).toBe(shouldFail);
  expect(replace).not.toHaveBeenCalled();
});

it('shows the blocking screen and the notification despite slow responses, and keeps polling after a failure', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  vehicleOpenBatteryCompartment.mockResolvedValue({...compartmentOpeningResponse, notification});
  responseTimeMs = 1500;
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(1000);
  isOpen = true;
  await advanceTime(1500);
  expect(replace.mock.calls).toEqual([['VehicleBatteryHatchOpenStack', {vehicleUuid: uuid}]]);
  expect(selectBatterySwapCompletionNotification(getState())).toEqual(notification);

  // The blocking screen must not replace an open bug report, because the worker's text would be lost.
  openRoutes.push('BugReporterIssueScreen');
  await advanceTime(5000);
  expect(replace).toHaveBeenCalledTimes(1);

  vehicleGetDetailsByIdentifier.mockRejectedValueOnce(new Error('offline'));
  isOpen = false;
  await advanceTime(6000);
  expect(selectVehicleDetailsByIdentifier(getState(), 11)?.is_battery_compartment_open).toBe(false);
});

it('polls until the compartment has been closed long enough, but not in the background', async () => {
  const {dispatch} = createStoreWithEpics();
  isOpen = true;
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(1100);
  isOpen = false;
  dispatch(appStateChangedAction('background'));
  const before = countDetailsRequests();
  await advanceTime(10_000);
  expect(countDetailsRequests()).toBe(before);
  dispatch(appStateChangedAction('active'));
  await advanceTime(60_000);
  const all = countDetailsRequests();
  await advanceTime(60_000);
  expect(countDetailsRequests()).toBe(all);

  // The compartment was closed for a while, so the app assumes that a colleague has opened it this time.
  openRoutes = [];
  isOpen = true;
  dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForId(11)}));
  await advanceTime(20);
  expect(replace).toHaveBeenCalledTimes(1);
});

it('blocks the screen again if the compartment is found open after a long time without checks', async () => {
  const {dispatch} = createStoreWithEpics();
  isOpen = true;
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(1100);
  isOpen = false;
  await advanceTime(1100);
  dispatch(appStateChangedAction('background'));
  await advanceTime(60_000);
  dispatch(appStateChangedAction('active'));

  // Any response with vehicle details triggers the check, not just responses to polls.
  openRoutes = [];
  isOpen = true;
  dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForId(11)}));
  await advanceTime(20);
  expect(replace).toHaveBeenCalledTimes(2);
});

it('blocks the screen immediately if the response says so, and retries if navigation was not ready', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  replace.mockImplementation(() => undefined);
  vehicleOpenBatteryCompartment.mockResolvedValue({
    ...compartmentOpeningResponse,
    should_block_screen_immediately: true,
  });
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(0);
  expect(selectLastOpenCompartmentVehicleUuid(getState())).toBe(uuid);
  expect(replace).toHaveBeenCalledTimes(1);
  await advanceTime(1100);
  expect(replace).toHaveBeenCalledTimes(2);
});

it('unblocks the screen if the compartment was opened and closed while there was no connection', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  vehicleOpenBatteryCompartment.mockResolvedValue({
    ...compartmentOpeningResponse,
    should_block_screen_immediately: true,
  });
  const isBlocked = () => selectIsBlockedByOpenCompartment(getState(), uuid);
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(5000);
  expect(isBlocked()).toBe(true);
  // This request is sent 5 seconds after the opening, when the vehicle may not have reported it yet. The response must
  // not unblock the screen, even if it arrives much later.
  responseTimeMs = 28_000;
  await advanceTime(28_500);
  expect(isBlocked()).toBe(true);
  responseTimeMs = 10;
  await advanceTime(30_000);
  expect(isBlocked()).toBe(false);
});

it('does not discard a slow response for another vehicle', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  isOpen = true;
  dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
  await advanceTime(1100);
  responseTimeMs = 2500;
  dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForId(12)}));
  await advanceTime(2600);
  expect(selectVehicleDetailsByIdentifier(getState(), 12)?.uuid).toBe('222-333');
});
