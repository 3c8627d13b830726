import type {UnknownAction} from 'redux';

import {navigationService} from '../../../app/navigation/navigationService';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {runEpicMarbles} from '../../helpers/runEpicMarbles';
import type {RootState} from '../../rootState';
import {replaceQrPlate} from '../../service/replaceQrPlate/actions';
import {vehicleStateAsyncActions} from '../../service/vehicleAndReports/actions';
import {removeSelectedVehicleAction, setSelectedVehicleAction} from '../actions';
import {vehicleReducer} from '../reducer';
import {makeVehicleHandleForId, makeVehicleHandleForUuid} from '../vehicleHandles';
import {
  dismissVehicleDetailsError,
  getVehicleDetailsAction,
  getVehicleDetailsAsyncAction,
  pollVehicleDetailsStartAction,
  pollVehiclesDetailsStopAction,
} from './actions';
import {vehicleDetailsEpic} from './epics';
import {
  selectVehicleDetailsByHandle,
  selectVehicleDetailsByIdentifier,
  selectVehicleDetailsByUuid,
  selectVehicleDetailsErrorByHandle,
  selectVehicleDetailsIsLoading,
  selectVehicleDetailsIsLoadingByHandle,
  selectVehicleDetailsLoadingError,
  selectVehicleDetailsStateMap,
} from './selectors';

const {request, success, failure} = getVehicleDetailsAsyncAction;
const record = (vehicle_id: number, fields: object = {}) => ({vehicle_id, ...fields}) as VehicleDetailsRecord;
const getStateAfterActions = (...actions: UnknownAction[]) =>
  ({vehicle: actions.reduce(vehicleReducer, undefined as never)}) as unknown as RootState;
const one = makeVehicleHandleForId(1);
const two = makeVehicleHandleForId(2);
const code = makeVehicleHandleForUuid('A');
const error = new Error('NO');

describe('the cache', () => {
  it('finds a vehicle by each of its handles', () => {
    const state = getStateAfterActions(success({vehicleHandle: one, details: record(1, {uuid: 'A', frame_vin: 'V'})}));
    const byAll = [one, code, {type: 'frame_vin' as const, value: 'V'}].map(handle =>
      selectVehicleDetailsByHandle(state, handle),
    );
    expect(byAll.map(found => found?.vehicle_id)).toEqual([1, 1, 1]);
  });

  it('finds the new vehicle when a code moves to another vehicle', () => {
    const state = getStateAfterActions(
      success({vehicleHandle: code, details: record(1, {uuid: 'A', frame_vin: 'V'})}),
      success({vehicleHandle: code, details: record(2, {uuid: 'A'})}),
    );
    expect(selectVehicleDetailsByUuid(state, 'A')?.vehicle_id).toBe(2);
    expect(selectVehicleDetailsByIdentifier(state, 1)?.vehicle_id).toBe(1);
    expect(selectVehicleDetailsByHandle(state, {type: 'frame_vin', value: 'V'})).toBeNull();
  });

  it('finds a vehicle only by its new code after its QR plate was replaced', () => {
    const state = getStateAfterActions(
      success({vehicleHandle: one, details: record(1, {uuid: 'A'})}),
      replaceQrPlate.success({uuid: 'B', replacedUuid: 'A'}),
    );
    expect(selectVehicleDetailsByUuid(state, 'B')).toEqual(record(1, {uuid: 'B'}));
    expect(selectVehicleDetailsByUuid(state, 'A')).toBeNull();
  });

  it('clears the error of a vehicle once it has loaded by its code', () => {
    const details = record(1, {uuid: 'A'});
    const state = getStateAfterActions(failure({vehicleHandle: one, error}), success({vehicleHandle: code, details}));
    expect(selectVehicleDetailsLoadingError(state)).toBeNull();
  });

  it('keeps the same state when a poll returns unchanged data', () => {
    const details = record(1, {uuid: 'A', vehicle_tasks: []});
    const before = getStateAfterActions(success({vehicleHandle: one, details}));
    const started = vehicleReducer(before.vehicle, request({vehicleHandle: one, inBackground: true}));
    expect(started).toBe(before.vehicle);
    expect(vehicleReducer(started, success({vehicleHandle: one, details: structuredClone(details)}))).toBe(
      before.vehicle,
    );
  });

  it.each<[string, UnknownAction[], object]>([
    [
      'a first background request',
      [request({vehicleHandle: one, inBackground: true})],
      {isLoading: [false, false], errors: [null, null]},
    ],
    ['a foreground request', [request({vehicleHandle: one})], {isLoading: [true, true], errors: [null, null]}],
    [
      'a failed refresh of a known vehicle',
      [success({vehicleHandle: one, details: record(1)}), failure({vehicleHandle: one, error, inBackground: true})],
      {isLoading: [false, false], errors: [null, error]},
    ],
    [
      'a failed refresh of an unknown vehicle',
      [failure({vehicleHandle: one, error, inBackground: true})],
      {isLoading: [false, false], errors: [error, error]},
    ],
    [
      'a dismissed error',
      [failure({vehicleHandle: one, error}), dismissVehicleDetailsError({vehicleHandle: one})],
      {isLoading: [false, false], errors: [null, null]},
    ],
  ])('returns the loading state and errors for %s', (_name, actions, expected) => {
    const state = getStateAfterActions(...actions);
    expect({
      isLoading: [selectVehicleDetailsIsLoading(state), selectVehicleDetailsIsLoadingByHandle(state, one)],
      errors: [selectVehicleDetailsLoadingError(state), selectVehicleDetailsErrorByHandle(state, one)],
    }).toEqual(expected);
  });

  it('resets the loading state of a vehicle whose request was replaced', () => {
    const state = getStateAfterActions(
      success({vehicleHandle: one, details: record(1)}),
      request({vehicleHandle: one}),
      request({vehicleHandle: code}),
      request({vehicleHandle: two}),
    );
    expect(selectVehicleDetailsStateMap(state)).toMatchObject({
      'ID:1': {networkState: 'network_action_success'},
      'UUID:A': {networkState: 'network_action_not_requested'},
      'ID:2': {networkState: 'network_action_started'},
    });
  });
});

it('stops loading one vehicle but keeps its error when another one loads in the background', () => {
  const background = [
    request({vehicleHandle: code, inBackground: true}),
    failure({vehicleHandle: code, error: new Error('offline'), inBackground: true}),
    success({vehicleHandle: code, details: record(1, {uuid: 'A'})}),
  ];
  const awaited = request({vehicleHandle: two});
  const failed = failure({vehicleHandle: two, error});
  // The background request has replaced the awaited one, whose response is ignored.
  expect(selectVehicleDetailsIsLoading(getStateAfterActions(awaited, background[0]!))).toBe(false);
  expect(selectVehicleDetailsLoadingError(getStateAfterActions(awaited, failed, ...background))).toBe(error);
});

it('stops loading a frame number once its vehicle has loaded by another handle', () => {
  const state = getStateAfterActions(
    request({vehicleHandle: {type: 'frame_vin', value: 'WX12'}}),
    success({vehicleHandle: code, details: record(1, {uuid: 'A', frame_vin: 'WX12'})}),
  );
  expect(selectVehicleDetailsIsLoading(state)).toBe(false);
});

describe('requests', () => {
  const api = (vehicleGetDetailsByIdentifier: unknown) => ({
    serverApi: {rentalOrderCharger: {vehicleGetDetailsByIdentifier}},
  });

  it('does not request a vehicle that is already loading', () => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      const actions$ = hot('abc', {
        a: getVehicleDetailsAction({vehicleHandle: two, isScanned: true}),
        b: getVehicleDetailsAction({vehicleHandle: one}),
        c: getVehicleDetailsAction({vehicleHandle: code}),
      });
      const state = getStateAfterActions(
        request({vehicleHandle: code, inBackground: true}),
        request({vehicleHandle: one}),
      );
      expectObservable(
        run(
          vehicleDetailsEpic,
          actions$,
          state,
          api(() => cold('-')),
        ),
      ).toBe('a-c', {
        a: request({vehicleHandle: two, isScanned: true}),
        c: request({vehicleHandle: code}),
      });
    });
  });

  it('ignores the response to an older request, and sends the current context', () => {
    jest.spyOn(navigationService, 'isRouteInStack').mockImplementation(name => name === 'CollectionStack');
    runEpicMarbles(({hot, cold, run, expectObservable, flush}) => {
      const call = jest.fn(({vehicle_handle}) =>
        vehicle_handle === code ? cold('-#', {}, error) : cold('---(a|)', {a: record(vehicle_handle.value)}),
      );
      const actions$ = hot('12---c', {
        1: request({vehicleHandle: one}),
        2: request({vehicleHandle: two, isScanned: true}),
        c: request({vehicleHandle: code, inBackground: true}),
      });
      expectObservable(run(vehicleDetailsEpic, actions$, {}, api(call))).toBe('----2-c', {
        2: success({vehicleHandle: two, details: record(2)}),
        c: failure({vehicleHandle: code, error, inBackground: true}),
      });
      flush();
      expect(call).toHaveBeenCalledWith({vehicle_handle: two, is_scanned: true, context: 'collection'});
    });
  });

  it('loads the repair record even if a check of the same vehicle replaces the refresh of the card', () => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      const refresh = {vehicleHandle: code, inBackground: true, isVehicleStateRequired: true};
      const actions$ = hot('r1 r2 r(e1)', {
        r: request(refresh),
        1: request({vehicleHandle: one, inBackground: true}),
        2: request({vehicleHandle: two}),
        e: failure({vehicleHandle: code, error}),
      });
      const state = getStateAfterActions(success({vehicleHandle: one, details: record(1, {uuid: 'A'})}));
      const pending = api(() => cold('-'));
      expectObservable(run(vehicleDetailsEpic, actions$, state, pending)).toBe('-s', {
        s: vehicleStateAsyncActions.request({vehicle_handle: code, inBackground: true}),
      });
    });
  });
});

describe('polling', () => {
  const refresh = request({vehicleHandle: one, isScanned: false, inBackground: true});
  const selected = getStateAfterActions(setSelectedVehicleAction(1));
  const pendingForever = {
    serverApi: {rentalOrderCharger: {vehicleGetDetailsByIdentifier: () => new Promise(() => undefined)}},
  };

  it('refreshes the selected vehicle every 10 seconds until stopped', () => {
    runEpicMarbles(({hot, run, expectObservable}) => {
      const actions$ = hot('s 24999ms e', {s: pollVehicleDetailsStartAction(), e: pollVehiclesDetailsStopAction()});
      expectObservable(run(vehicleDetailsEpic, actions$, selected)).toBe('10s r 9999ms r', {r: refresh});
      expectObservable(run(vehicleDetailsEpic, actions$, getStateAfterActions(removeSelectedVehicleAction()))).toBe('');
    });
  });

  it('skips ticks while any vehicle is loading', () => {
    runEpicMarbles(({hot, run, expectObservable}) => {
      const actions$ = hot('s 9s r 9999ms - 5s a 9s o 9s b 20s e', {
        s: pollVehicleDetailsStartAction({initialDelayMs: 10_000, periodMs: 10_000}),
        r: refresh,
        a: success({vehicleHandle: one, details: record(1)}),
        o: request({vehicleHandle: two}),
        b: success({vehicleHandle: two, details: record(2)}),
        e: pollVehiclesDetailsStopAction(),
      });
      // Requests are in flight from 9 to 24 and from 33 to 42 seconds, so the ticks at 10, 20 and 40 seconds are
      // skipped.
      expectObservable(run(vehicleDetailsEpic, actions$, selected, pendingForever)).toBe('30s r 19999ms r 9999ms r', {
        r: refresh,
      });
    });
  });
});
