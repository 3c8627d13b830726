import {applyMiddleware, legacy_createStore as createStore, type Middleware} from 'redux';
import {withExtraArgument} from 'redux-thunk';

import {navigationService} from '../../../app/navigation/navigationService';
import {appStateChangedAction} from '../../appState/actions';
import {dismissFailureAction} from '../../failures/actions';
import {selectFirstFailure} from '../../failures/selectors';
import type {AppThunkDispatch} from '../../helpers/appThunk';
import {setFocusedVehicleAction} from '../../helpers/focusedVehicle';
import {rootReducer} from '../../rootReducer';
import {createEpicMiddleware} from '../../store/createEpicMiddleware';
import {removeSelectedVehicleAction} from '../actions';
import {getVehicleDetailsAsyncAction} from '../details/actions';
import {selectVehicleDetailsByIdentifier, selectVehicleDetailsLoadingError} from '../details/selectors';
import {vehicleEpic} from '../epics';
import {clearRingVehicleNetworkRequestAction, startRingVehicleAction} from '../ring/actions';
import {selectIsVehicleRinging, selectVehicleRingingError} from '../ring/selectors';
import {makeVehicleHandleForId} from '../vehicleHandles';
import {changeVehicleLockStateAction} from './actions';
import {selectLockIsStarted, selectLockUnlockVehicleError, selectUnlockIsStarted} from './selectors';

const uuid = '123-456';
const vehicleApiMock = {
  vehicleRing: jest.fn(),
  vehicleUnlockForTest: jest.fn(),
  serviceUnlockForTest: jest.fn(),
  vehicleLockAfterTest: jest.fn(),
  serviceLockAfterTest: jest.fn(),
  vehicleGetDetailsByIdentifier: jest.fn(),
};
let vehicle: object;
let responseTimeMs: number;

function createStoreWithEpics() {
  const serverApi = {rentalOrderCharger: vehicleApiMock};
  const epics = createEpicMiddleware({dependencies: {serverApi}} as never);
  const store = createStore(
    rootReducer,
    applyMiddleware(withExtraArgument(serverApi) as Middleware, epics as Middleware),
  );
  epics.run(vehicleEpic as never);
  const dispatch = store.dispatch as AppThunkDispatch;
  dispatch(
    getVehicleDetailsAsyncAction.success({vehicleHandle: makeVehicleHandleForId(11), details: vehicle as never}),
  );
  return {dispatch, getState: store.getState};
}
const advanceTime = (ms: number) => jest.advanceTimersByTimeAsync(ms);
/** Simulates an absence, by default of an hour, in which the clock runs, but no timers. */
function lockPhone(dispatch: AppThunkDispatch, durationMs = 3600_000) {
  dispatch(appStateChangedAction('background'));
  jest.setSystemTime(Date.now() + durationMs);
  dispatch(appStateChangedAction('active'));
}
const countDetailsRequests = () => vehicleApiMock.vehicleGetDetailsByIdentifier.mock.calls.length;

beforeEach(() => {
  jest.useFakeTimers();
  responseTimeMs = 10;
  vehicle = {vehicle_id: 11, uuid, state: 'operational'};
  Object.values(vehicleApiMock).forEach(call => call.mockReset().mockResolvedValue({}));
  vehicleApiMock.vehicleGetDetailsByIdentifier.mockImplementation(async () => {
    const response = vehicle;
    await new Promise(resolve => setTimeout(resolve, responseTimeMs));
    return response;
  });
});
afterEach(() => jest.useRealTimers());

it.each([
  ['vehicleUnlockForTest', {state: 'operational'}, {toPark: true}, {vehicle_uuid: uuid, to_park: true}],
  ['vehicleUnlockForTest', {state: 'operational'}, {}, {vehicle_uuid: uuid}],
  ['serviceUnlockForTest', {state: 'collected'}, {toPark: true}, {vehicle_uuid: uuid}],
  ['vehicleLockAfterTest', {state: 'operational', unlocked_for_test_until: 1}, {}, {vehicle_uuid: uuid}],
  ['serviceLockAfterTest', {state: 'collected', unlocked_for_test_until: 1}, {}, {vehicle_uuid: uuid}],
] as const)('calls %s for a vehicle with %o and the options %o', async (operation, fields, options, body) => {
  vehicle = {...vehicle, ...fields};
  const {dispatch} = createStoreWithEpics();
  dispatch(changeVehicleLockStateAction({uuid, ...options}));
  await advanceTime(0);
  expect(vehicleApiMock[operation].mock.calls).toStrictEqual([[body]]);
});

it('fails after three requests and nine seconds', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  dispatch(changeVehicleLockStateAction({uuid}));
  await advanceTime(8990);
  expect(countDetailsRequests()).toBe(3);
  expect(selectUnlockIsStarted(getState())).toBe(true);
  await advanceTime(20);
  expect(countDetailsRequests()).toBe(3);
  expect(selectLockUnlockVehicleError(getState())).toEqual({
    response: {code: 0, message: 'VehicleLockUnlockUpdateError'},
  });
});

it.each([5000, 7000, 20_000])('checks the vehicle at least twice if each response takes %d ms', async responseTime => {
  const {dispatch, getState} = createStoreWithEpics();
  responseTimeMs = responseTime;
  dispatch(changeVehicleLockStateAction({uuid}));
  await advanceTime(4000);
  vehicle = {...vehicle, unlocked_for_test_until: Math.floor(Date.now() / 1000) + 120};
  await advanceTime(2 * responseTime + 3000);
  expect(selectUnlockIsStarted(getState())).toBe(false);
  expect(selectLockUnlockVehicleError(getState())).toBeUndefined();
});

it.each([
  ['locking succeeds if the vehicle has locked', {isUnlocked: true, isUnlockedLater: false, shouldFail: false}],
  ['locking fails if the vehicle is still unlocked', {isUnlocked: true, isUnlockedLater: true, shouldFail: true}],
  [
    'unlocking succeeds even if the vehicle has locked itself again',
    {isUnlocked: false, isUnlockedLater: false, shouldFail: false},
  ],
])('after the phone was locked, %s', async (_title, {isUnlocked, isUnlockedLater, shouldFail}) => {
  const locked = vehicle;
  const unlocked = {...vehicle, unlocked_for_test_until: Math.floor(Date.now() / 1000) + 7200};
  vehicle = isUnlocked ? unlocked : locked;
  const {dispatch, getState} = createStoreWithEpics();
  dispatch(changeVehicleLockStateAction({uuid}));
  // The last check before the phone is locked was sent after 6 seconds.
  await advanceTime(7000);
  lockPhone(dispatch);
  vehicle = isUnlockedLater ? unlocked : locked;
  await advanceTime(9100);
  expect(selectLockIsStarted(getState()) || selectUnlockIsStarted(getState())).toBe(false);
  expect(Boolean(selectLockUnlockVehicleError(getState()))).toBe(shouldFail);
});

it('keeps checking a vehicle that unlocks only after the worker has been away for a second', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  dispatch(changeVehicleLockStateAction({uuid}));
  await advanceTime(1000);
  lockPhone(dispatch, 1000);
  await advanceTime(1000);
  expect(selectUnlockIsStarted(getState())).toBe(true);
  vehicle = {...vehicle, unlocked_for_test_until: Math.floor(Date.now() / 1000) + 120};
  await advanceTime(3000);
  expect(selectUnlockIsStarted(getState())).toBe(false);
  expect(selectVehicleDetailsByIdentifier(getState(), 11)).toEqual(vehicle);
});

it('unlocks the vehicle even if one check fails, and keeps its details', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  vehicleApiMock.vehicleGetDetailsByIdentifier.mockRejectedValueOnce(new Error('offline'));
  dispatch(changeVehicleLockStateAction({uuid}));
  await advanceTime(100);
  expect(selectVehicleDetailsLoadingError(getState())).toBeNull();
  expect(selectUnlockIsStarted(getState())).toBe(true);
  vehicle = {...vehicle, unlocked_for_test_until: Math.floor(Date.now() / 1000) + 120};
  await advanceTime(3000);
  expect(selectUnlockIsStarted(getState())).toBe(false);
  expect(selectLockUnlockVehicleError(getState())).toBeUndefined();
});

it('accepts a slow response, and reloads the vehicle when its test time is up', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  responseTimeMs = 4000;
  vehicle = {...vehicle, unlocked_for_test_until: Math.floor(Date.now() / 1000) + 120};
  dispatch(changeVehicleLockStateAction({uuid}));
  await advanceTime(4100);
  expect(selectUnlockIsStarted(getState())).toBe(false);
  expect(selectLockUnlockVehicleError(getState())).toBeUndefined();
  expect(countDetailsRequests()).toBe(1);

  responseTimeMs = 10;
  await advanceTime(116_000);
  expect(countDetailsRequests()).toBe(2);
  // The vehicle keeps reporting that it's unlocked.
  await advanceTime(60_000);
  expect(countDetailsRequests()).toBe(5);
});

it('waits for a pending request for another vehicle before checking whether the test is over', async () => {
  vehicle = {...vehicle, unlocked_for_test_until: Math.floor(Date.now() / 1000) + 10};
  const {dispatch, getState} = createStoreWithEpics();
  await advanceTime(8500);
  responseTimeMs = 3000;
  vehicle = {vehicle_id: 12, uuid: '222-333'};
  dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForId(12)}));
  await advanceTime(2900);
  expect(countDetailsRequests()).toBe(1);
  await advanceTime(200);
  expect(selectVehicleDetailsByIdentifier(getState(), 12)?.uuid).toBe('222-333');
  expect(countDetailsRequests()).toBe(2);
});

it('rings ten times, or until it is stopped, the time is up or a request fails', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  const countRings = () => vehicleApiMock.vehicleRing.mock.calls.splice(0).length;
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await advanceTime(29_990);
  expect(selectIsVehicleRinging(getState())).toBe(true);
  await advanceTime(10_000);
  expect(countRings()).toBe(10);
  expect(selectIsVehicleRinging(getState())).toBe(false);

  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await advanceTime(3100);
  dispatch(removeSelectedVehicleAction());
  await advanceTime(10_000);
  expect(countRings()).toBe(2);

  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await advanceTime(100);
  lockPhone(dispatch);
  await advanceTime(3000);
  expect(selectIsVehicleRinging(getState())).toBe(false);
  await advanceTime(30_000);
  expect(countRings()).toBe(1);

  const error = new Error('VEHICLE_IOT_DETACHED');
  vehicleApiMock.vehicleRing.mockRejectedValue(error);
  // The screen for an open battery compartment can ring a vehicle even if no vehicle card is open.
  dispatch(setFocusedVehicleAction(null));
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await advanceTime(10_000);
  expect(countRings()).toBe(1);
  expect(selectVehicleRingingError(getState())).toBe(error);
  expect(selectIsVehicleRinging(getState())).toBe(false);

  // The request fails after the worker has opened the scanner, so the error must name the vehicle.
  vehicleApiMock.vehicleRing.mockImplementationOnce(
    () => new Promise((_, reject) => setTimeout(() => reject(error), 2000)),
  );
  dispatch(setFocusedVehicleAction(uuid));
  dispatch(clearRingVehicleNetworkRequestAction());
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await advanceTime(1000);
  dispatch(setFocusedVehicleAction(null));
  await advanceTime(10_000);
  expect(countRings()).toBe(1);
  expect(selectFirstFailure(getState())).toEqual({names: [uuid], titleIntlId: $tk.actions.ring, error});
  expect(selectVehicleRingingError(getState())).toBeUndefined();
});

it('keeps ringing while the scanner is open, until a request fails or another vehicle is scanned', async () => {
  const {dispatch, getState} = createStoreWithEpics();
  dispatch(setFocusedVehicleAction(uuid));
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await advanceTime(100);
  const scanner = jest.spyOn(navigationService, 'getOpenRouteNames').mockReturnValue(['CollectionQrScannerScreen']);
  dispatch(setFocusedVehicleAction(null));
  await advanceTime(5000);
  expect(vehicleApiMock.vehicleRing).toHaveBeenCalledTimes(2);

  // The response takes longer than the ringing interval, so the next request is sent and fails as well.
  const error = new Error('VEHICLE_IOT_DETACHED');
  vehicleApiMock.vehicleRing.mockImplementation(
    () => new Promise((_, reject) => setTimeout(() => reject(error), 4000)),
  );
  await advanceTime(20_000);
  expect(vehicleApiMock.vehicleRing).toHaveBeenCalledTimes(4);
  expect(selectIsVehicleRinging(getState())).toBe(false);
  expect(selectFirstFailure(getState())).toEqual({names: [uuid], titleIntlId: $tk.actions.ring, error});
  dispatch(dismissFailureAction());
  expect(selectFirstFailure(getState())).toBeUndefined();
  expect(selectVehicleRingingError(getState())).toBeUndefined();

  // The worker scans another vehicle.
  scanner.mockRestore();
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  dispatch(setFocusedVehicleAction(uuid));
  expect(selectIsVehicleRinging(getState())).toBe(true);
  dispatch(setFocusedVehicleAction('222-333'));
  expect(selectIsVehicleRinging(getState())).toBe(false);
});
