import {applyMiddleware, legacy_createStore as createStore, type Middleware} from 'redux';
import {withExtraArgument} from 'redux-thunk';

import {navigationService} from '../../../app/navigation/navigationService';
import {dismissFailureAction} from '../../failures/actions';
import {selectFailure} from '../../failures/selectors';
import type {FunctionActionDispatch} from '../../helpers/functionAction';
import {setVehicleInFrontAction} from '../../helpers/vehicleInFront';
import {rootReducer} from '../../rootReducer';
import {createEpicMiddleware} from '../../store/createEpicMiddleware';
import {removeSelectedVehicleAction} from '../actions';
import {getVehicleDetailsAsyncAction} from '../details/actions';
import {selectVehicleDetailsByIdentifier} from '../details/selectors';
import {vehicleEpic} from '../epics';
import {clearRingVehicleNetworkRequestAction, startRingVehicleAction} from '../ring/actions';
import {selectIsVehicleRinging, selectVehicleRingingError} from '../ring/selectors';
import {makeVehicleHandleForId} from '../vehicleHandles';
import {changeVehicleLockStateAction} from './actions';
import {selectLockUnlockVehicleError, selectUnlockIsStarted} from './selectors';

const uuid = '123-456';
const api = {
  vehicleRing: jest.fn(),
  vehicleUnlockForTest: jest.fn(),
  serviceUnlockForTest: jest.fn(),
  vehicleLockAfterTest: jest.fn(),
  serviceLockAfterTest: jest.fn(),
  vehicleGetDetailsByIdentifier: jest.fn(),
};
let vehicle: object;
let answerTime: number;

function makeApp() {
  const serverApi = {rentalOrderCharger: api};
  const epics = createEpicMiddleware({dependencies: {serverApi}} as never);
  const store = createStore(
    rootReducer,
    applyMiddleware(withExtraArgument(serverApi) as Middleware, epics as Middleware),
  );
  epics.run(vehicleEpic as never);
  const dispatch = store.dispatch as FunctionActionDispatch;
  dispatch(
    getVehicleDetailsAsyncAction.success({vehicleHandle: makeVehicleHandleForId(11), details: vehicle as never}),
  );
  return {dispatch, getState: store.getState};
}
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const countRequests = () => api.vehicleGetDetailsByIdentifier.mock.calls.length;

beforeEach(() => {
  jest.useFakeTimers();
  answerTime = 10;
  vehicle = {vehicle_id: 11, uuid, state: 'operational'};
  Object.values(api).forEach(call => call.mockReset().mockResolvedValue({}));
  api.vehicleGetDetailsByIdentifier.mockImplementation(async () => {
    const answer = vehicle;
    await new Promise(resolve => setTimeout(resolve, answerTime));
    return answer;
  });
});
afterEach(() => jest.useRealTimers());

it.each([
  ['vehicleUnlockForTest', {state: 'operational'}, {toPark: true}, {vehicle_uuid: uuid, to_park: true}],
  ['vehicleUnlockForTest', {state: 'operational'}, {}, {vehicle_uuid: uuid}],
  ['serviceUnlockForTest', {state: 'collected'}, {toPark: true}, {vehicle_uuid: uuid}],
  ['vehicleLockAfterTest', {state: 'operational', unlocked_for_test_until: 1}, {}, {vehicle_uuid: uuid}],
  ['serviceLockAfterTest', {state: 'collected', unlocked_for_test_until: 1}, {}, {vehicle_uuid: uuid}],
] as const)('calls %s for a vehicle that is %o, with %o', async (operation, fields, options, body) => {
  vehicle = {...vehicle, ...fields};
  const {dispatch} = makeApp();
  dispatch(changeVehicleLockStateAction({uuid, ...options}));
  await pass(0);
  expect(api[operation].mock.calls).toStrictEqual([[body]]);
});

it('gives up after three questions and nine seconds', async () => {
  const {dispatch, getState} = makeApp();
  dispatch(changeVehicleLockStateAction({uuid}));
  await pass(8990);
  expect(countRequests()).toBe(3);
  expect(selectUnlockIsStarted(getState())).toBe(true);
  await pass(20);
  expect(countRequests()).toBe(3);
  expect(selectLockUnlockVehicleError(getState())).toEqual({
    response: {code: 0, message: 'VehicleLockUnlockUpdateError'},
  });
});

it('takes a slow answer, and asks again when the time is over', async () => {
  const {dispatch, getState} = makeApp();
  answerTime = 4000;
  vehicle = {...vehicle, unlocked_for_test_until: Math.floor(Date.now() / 1000) + 120};
  dispatch(changeVehicleLockStateAction({uuid}));
  await pass(4100);
  expect(selectUnlockIsStarted(getState())).toBe(false);
  expect(selectLockUnlockVehicleError(getState())).toBeUndefined();
  expect(countRequests()).toBe(1);

  answerTime = 10;
  await pass(116_000);
  expect(countRequests()).toBe(2);
  // The vehicle does not say that it is locked again.
  await pass(60_000);
  expect(countRequests()).toBe(5);
});

it('lets the worker have the answer for another vehicle before it asks whether the test is over', async () => {
  vehicle = {...vehicle, unlocked_for_test_until: Math.floor(Date.now() / 1000) + 10};
  const {dispatch, getState} = makeApp();
  await pass(8500);
  answerTime = 3000;
  vehicle = {vehicle_id: 12, uuid: '222-333'};
  dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForId(12)}));
  await pass(2900);
  expect(countRequests()).toBe(1);
  await pass(200);
  expect(selectVehicleDetailsByIdentifier(getState(), 12)?.uuid).toBe('222-333');
  expect(countRequests()).toBe(2);
});

it('rings ten times, until it is stopped, or once when it cannot', async () => {
  const {dispatch, getState} = makeApp();
  const countRings = () => api.vehicleRing.mock.calls.splice(0).length;
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await pass(29_990);
  expect(selectIsVehicleRinging(getState())).toBe(true);
  await pass(10_000);
  expect(countRings()).toBe(10);
  expect(selectIsVehicleRinging(getState())).toBe(false);

  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await pass(3100);
  dispatch(removeSelectedVehicleAction());
  await pass(10_000);
  expect(countRings()).toBe(2);

  const error = new Error('VEHICLE_IOT_DETACHED');
  api.vehicleRing.mockRejectedValue(error);
  // As at an open hatch, where no card need be open.
  dispatch(setVehicleInFrontAction(null));
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await pass(10_000);
  expect(countRings()).toBe(1);
  expect(selectVehicleRingingError(getState())).toBe(error);
  expect(selectIsVehicleRinging(getState())).toBe(false);

  // Refused only when the worker is at the scanner, who then must hear which vehicle it was.
  api.vehicleRing.mockImplementationOnce(() => new Promise((_, reject) => setTimeout(() => reject(error), 2000)));
  dispatch(setVehicleInFrontAction(uuid));
  dispatch(clearRingVehicleNetworkRequestAction());
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await pass(1000);
  dispatch(setVehicleInFrontAction(null));
  await pass(10_000);
  expect(countRings()).toBe(1);
  expect(selectFailure(getState())).toEqual({names: [uuid], titleIntlId: $tk.actions.ring, error});
  expect(selectVehicleRingingError(getState())).toBeUndefined();
});

it('rings on at the scanner, until a refusal that is told there once, or another vehicle', async () => {
  const {dispatch, getState} = makeApp();
  dispatch(setVehicleInFrontAction(uuid));
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  await pass(100);
  const scanner = jest.spyOn(navigationService, 'getOpenRoutes').mockReturnValue(['CollectionQrScannerScreen']);
  dispatch(setVehicleInFrontAction(null));
  await pass(5000);
  expect(api.vehicleRing).toHaveBeenCalledTimes(2);

  // Slower than the next ring, which is refused as well.
  const error = new Error('VEHICLE_IOT_DETACHED');
  api.vehicleRing.mockImplementation(() => new Promise((_, reject) => setTimeout(() => reject(error), 4000)));
  await pass(20_000);
  expect(api.vehicleRing).toHaveBeenCalledTimes(4);
  expect(selectIsVehicleRinging(getState())).toBe(false);
  expect(selectFailure(getState())).toEqual({names: [uuid], titleIntlId: $tk.actions.ring, error});
  dispatch(dismissFailureAction());
  expect(selectFailure(getState())).toBeUndefined();
  expect(selectVehicleRingingError(getState())).toBeUndefined();

  // Another one was scanned.
  scanner.mockRestore();
  dispatch(startRingVehicleAction({vehicle_id: 11}));
  dispatch(setVehicleInFrontAction(uuid));
  expect(selectIsVehicleRinging(getState())).toBe(true);
  dispatch(setVehicleInFrontAction('222-333'));
  expect(selectIsVehicleRinging(getState())).toBe(false);
});
