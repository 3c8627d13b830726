import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
} from 'redux';
import {filter, map, Subject} from 'rxjs';

import {beacons} from '../../platform/beacons/beacons';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {watchBluetoothState} from '../../platform/beacons/watchBluetoothState';
import {selectBluetoothPermissionStatus} from '../appPermissions/selectors';
import {selectIsVehicleBeaconSearchEnabled} from '../charger/selectors';
import {selectLostVehicleByIotId} from '../collection/selectors';
import type {EpicDependencies} from '../epicDependencies';
import {flagsSyncSuccessAction} from '../flags/actions';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import type {RootState} from '../rootState';
import {createEpicMiddleware} from '../store/createEpicMiddleware';
import {
  foundBeaconsAction,
  logDetectedBeaconsAction,
  removeStaleBeaconsAction,
  setBluetoothStateAction,
  startBeaconsSearchingAction as startAction,
  startBluetoothStateSubscriptionAction,
  stopBeaconsSearchingAction as stopAction,
  stopBluetoothStateSubscriptionAction,
} from './actions';
import {
  getBeaconDistance,
  getBeaconDistanceRatio,
  getBeaconProximity,
  getBeaconProximityForLog,
  getIotIdFromBeacon,
} from './beaconFunctions';
import {bleEpics} from './epics';
import {bluetoothReducer, type BluetoothSlice} from './reducer';
import {selectBeaconDetails, selectBeaconList} from './selectors';

jest.mock('../../platform/beacons/beacons', () => ({
  beacons: {startBeaconsSearching: jest.fn(), stopBeaconsSearching: jest.fn(), addBeaconsListener: jest.fn()},
}));
jest.mock('../../platform/beacons/watchBluetoothState', () => ({watchBluetoothState: jest.fn()}));
jest.mock('../appPermissions/selectors');
jest.mock('../charger/selectors');
jest.mock('../collection/selectors');
jest.mock('../position/selectors');

const beacon = (minor: number, fields: Partial<BeaconDetails> = {}): BeaconDetails => ({
  major: 0,
  minor,
  rssi: -60,
  distance: 5,
  proximity: 'near',
  ...fields,
});
/** Returns a position that is `meters` north of the worker. */
const place = (meters = 0) => ({lat: 54 + meters / 111_319, lng: 25, accuracy: 5, timestamp: 1});
const initial = bluetoothReducer(undefined, {type: '@@INIT'});
const bluetoothOnState = bluetoothReducer(initial, setBluetoothStateAction('PoweredOn'));

beforeEach(() => {
  jest.mocked(selectIsVehicleBeaconSearchEnabled).mockReturnValue(true);
  jest.mocked(selectBluetoothPermissionStatus).mockReturnValue('granted');
  jest.mocked(selectPositionDataValueBySensorData).mockReturnValue(place());
  jest
    .mocked(selectLostVehicleByIotId)
    .mockImplementation(((_state: RootState, iotId: number) =>
      iotId < 10 ? {vehicle_id: 100 + iotId} : undefined) as never);
});

it.each([
  ['at the beacon', {distance: 0}, 0, 'immediate', 0, 'VERY_CLOSE'],
  ['that only has an accuracy', {distance: undefined, accuracy: 3}, 3, 'near', 0.06, 'CLOSE'],
  ['just under 20 m away', {distance: 19.9}, 19.9, 'near', 0.398, 'CLOSE'],
  ['20 m away', {distance: 20}, 20, 'far', 0.4, 'FAR'],
  ['beyond the scale', {distance: 70}, 70, 'far', 1, 'FAR'],
  ['without a distance', {distance: undefined}, -1, 'unknown', 1, 'SIGNAL_LOST'],
  ['without a signal', {distance: 0, rssi: 0}, 0, 'unknown', 0, 'SIGNAL_LOST'],
])('classifies a reading %s', (_name, fields, distance, proximity, ratio, logged) => {
  const reading = beacon(1, fields);
  expect(getBeaconDistance(reading)).toBe(distance);
  expect(getBeaconProximity(reading)).toBe(proximity);
  expect(getBeaconDistanceRatio(reading)).toBeCloseTo(ratio);
  expect(getBeaconProximityForLog(reading)).toBe(logged);
});

it('stores the latest reading of each beacon, sorted by IoT ID', () => {
  const stored = [beacon(7, {major: 65535}), beacon(3), beacon(2, {major: 1})];
  const first = bluetoothReducer(initial, foundBeaconsAction({beacons: stored, position: null, lastSeen: 1}));
  const slice = bluetoothReducer(
    first,
    foundBeaconsAction({beacons: [beacon(3, {rssi: -1})], position: null, lastSeen: 2}),
  );
  const state = {bluetooth: slice} as RootState;
  expect(selectBeaconList(state).map(getIotIdFromBeacon)).toEqual([3, 65538, 4294901767]);
  expect(selectBeaconDetails(state, 3)?.rssi).toBe(-1);
  expect(slice.state).toBe(initial.state);
  expect(bluetoothReducer(slice, setBluetoothStateAction('Unknown'))).toBe(slice);
});

it('marks readings older than five seconds as lost when a new search starts', () => {
  const readings = [5001, 4000].map((age, index) =>
    foundBeaconsAction({beacons: [beacon(index)], position: null, lastSeen: Date.now() - age}),
  );
  const state = {bluetooth: [...readings, startAction()].reduce(bluetoothReducer, initial)} as RootState;
  expect(selectBeaconList(state).map(getBeaconProximity)).toEqual(['unknown', 'near']);
  expect(selectBeaconList(state).map(getBeaconDistance)).toEqual([-1, 5]);
});

it('marks all readings as lost when Bluetooth is turned off', () => {
  const found = foundBeaconsAction({beacons: [beacon(1)], position: null, lastSeen: Date.now()});
  const bluetooth = [found, setBluetoothStateAction('PoweredOff')].reduce(bluetoothReducer, initial);
  expect(getBeaconProximity(selectBeaconDetails({bluetooth} as RootState, 1))).toBe('unknown');
});

describe('beacon search', () => {
  let report: (list: BeaconDetails[]) => void;
  const remove = jest.fn();
  beforeEach(() => {
    jest.clearAllMocks();
    report = () => undefined;
    jest.mocked(beacons.startBeaconsSearching).mockReturnValue([undefined] as never);
    jest.mocked(beacons.stopBeaconsSearching).mockResolvedValue(undefined);
    jest.mocked(beacons.addBeaconsListener).mockImplementation(callback => {
      report = callback;
      return {remove};
    });
  });

  it.each([
    [
      'the feature flag is off',
      () => jest.mocked(selectIsVehicleBeaconSearchEnabled).mockReturnValue(false),
      bluetoothOnState,
    ],
    [
      'the permission is missing',
      () => jest.mocked(selectBluetoothPermissionStatus).mockReturnValue('denied'),
      bluetoothOnState,
    ],
    ['the Bluetooth state is unknown', () => undefined, initial],
  ])('stops the current search and starts no new one if %s', (_name, spoil, bluetooth) => {
    runEpicMarbles(({hot, run, flush}) => {
      const states = hot('a-b', {a: {bluetooth: bluetoothOnState}, b: {bluetooth}});
      run(bleEpics, hot('-a-a-s', {a: startAction(), s: stopAction()}), states).subscribe();
      hot('--a').subscribe(spoil);
      flush();
    });
    expect(beacons.startBeaconsSearching).toHaveBeenCalledTimes(1);
    expect(beacons.stopBeaconsSearching).toHaveBeenCalledTimes(1);
    expect(remove).toHaveBeenCalledTimes(1);
  });

  it('uses the first event of every half second, and logs it before storing it', () => {
    const found = (minor: number, lastSeen: number) => {
      const list = [beacon(minor)];
      return {l: logDetectedBeaconsAction(list), f: foundBeaconsAction({beacons: list, position: place(), lastSeen})};
    };
    runEpicMarbles(({hot, run, expectObservable}) => {
      hot('-a 199ms b 399ms c 599ms d', {a: 1, b: 2, c: 3, d: 4}).subscribe(minor => report([beacon(minor)]));
      const output = run(bleEpics, hot('a 900ms s', {a: startAction(), s: stopAction()}), {
        bluetooth: bluetoothOnState,
      });
      expectObservable(output).toBe('-(ab) 596ms (cd)', {
        a: found(1, 1).l,
        b: found(1, 1).f,
        c: found(3, 601).l,
        d: found(3, 601).f,
      });
    });
  });

  it('stores a lost signal only if the beacon was last seen more than five seconds ago, or never', () => {
    const [known, unknown] = [beacon(1, {rssi: 0}), beacon(2, {rssi: 0})];
    const bluetooth = bluetoothReducer(
      bluetoothOnState,
      foundBeaconsAction({beacons: [beacon(1)], position: null, lastSeen: 1000}),
    );
    runEpicMarbles(({hot, run, expectObservable}) => {
      hot('6000ms a 599ms a', {a: [known, unknown]}).subscribe(list => report(list));
      const actions = hot('a 6999ms s', {a: startAction(), s: stopAction()});
      const lists$ = run(bleEpics, actions, {bluetooth}).pipe(
        filter(foundBeaconsAction.match),
        map(({payload}) => payload.beacons),
      );
      expectObservable(lists$).toBe('6000ms a 599ms b', {a: [unknown], b: [known, unknown]});
    });
  });

  it('finds nothing if the search fails to start, and tries again with the next start action', () => {
    runEpicMarbles(({hot, cold, run, expectObservable, flush}) => {
      jest.mocked(beacons.startBeaconsSearching).mockReturnValueOnce(cold('#') as never);
      expectObservable(
        run(bleEpics, hot('a-a-s', {a: startAction(), s: stopAction()}), {bluetooth: bluetoothOnState}),
      ).toBe('');
      flush();
    });
    expect(beacons.addBeaconsListener).toHaveBeenCalledTimes(1);
  });

  it('searches whenever Bluetooth is on, even if it is turned on after the start', () => {
    const ranging: string[] = [];
    jest.mocked(beacons.startBeaconsSearching).mockImplementation((() => {
      ranging.push('start');
      return [undefined];
    }) as never);
    jest.mocked(beacons.stopBeaconsSearching).mockImplementation(async () => void ranging.push('stop'));
    runEpicMarbles(({hot, run, flush}) => {
      const states = hot('u-o-u-o-u-o', {u: {bluetooth: initial}, o: {bluetooth: bluetoothOnState}});
      run(bleEpics, hot('-a-----s', {a: startAction(), s: stopAction()}), states).subscribe();
      flush();
    });
    expect(ranging).toEqual(['start', 'stop', 'start', 'stop']);
  });

  it('starts after each sync of the feature flags', () => {
    runEpicMarbles(({hot, run, expectObservable}) => {
      const output = run(bleEpics, hot('a', {a: flagsSyncSuccessAction()}), {bluetooth: initial});
      expectObservable(output).toBe('a', {a: startAction()});
    });
  });
});

describe('log of search attempts', () => {
  const far = {distance: 30, proximity: 'far'};
  const send = jest.fn();
  const dependencies = {serverApi: {rentalBluetoothSearch: {chargerBluetoothSearchAttemptLog: send}}};
  const log = (...list: BeaconDetails[]) => logDetectedBeaconsAction(list);

  it.each([
    ['the latest proximity after 5 seconds without a change', 'n 1s f 1s n', '7002ms n'],
    ['the same proximity only once', 'n 6s f 1s n', '5000ms n'],
    ['each new proximity, even after a failure', 'n 6s f', '5000ms n 6000ms f'],
    ['each lost vehicle separately', 'n 1s o', '5000ms n 1000ms o'],
    ['only lost vehicles', 'x', ''],
  ])('sends %s', (_name, detected, expected) => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      const sent$ = new Subject<unknown>();
      send.mockImplementation(body => {
        sent$.next(body);
        return cold('#');
      });
      const actions = hot(detected, {
        n: log(beacon(1)),
        f: log(beacon(1, far)),
        o: log(beacon(2)),
        x: log(beacon(0, {major: 1})),
      });
      expectObservable(sent$).toBe(expected, {
        n: {vehicle_id: 101, proximity: 'CLOSE'},
        f: {vehicle_id: 101, proximity: 'FAR'},
        o: {vehicle_id: 102, proximity: 'CLOSE'},
      });
      expectObservable(run(bleEpics, actions, {bluetooth: initial}, dependencies)).toBe('');
    });
  });

  it('sends nothing if the proximity reported by the platform has not changed', () => {
    send.mockClear();
    const bluetooth = bluetoothReducer(
      initial,
      foundBeaconsAction({beacons: [beacon(1)], position: null, lastSeen: 1}),
    );
    runEpicMarbles(({hot, run, flush}) => {
      const actions = hot('a', {a: log(beacon(1, {distance: 30}))});
      run(bleEpics, actions, {bluetooth}, dependencies).subscribe();
      flush();
    });
    expect(send).not.toHaveBeenCalled();
  });
});

it('logs a beacon when a real store receives it for the first time', async () => {
  jest.useFakeTimers();
  let report = (_list: BeaconDetails[]) => {};
  jest.mocked(beacons.startBeaconsSearching).mockResolvedValue(undefined);
  jest.mocked(beacons.addBeaconsListener).mockImplementation(callback => {
    report = callback;
    return {remove: () => {}};
  });
  const send = jest.fn().mockResolvedValue({});
  const serverApi = {rentalBluetoothSearch: {chargerBluetoothSearchAttemptLog: send}};
  const epics = createEpicMiddleware<RootState, EpicDependencies>({
    dependencies: {serverApi} as never,
  });
  const store = createStore(
    combineReducers({bluetooth: bluetoothReducer}) as unknown as Reducer<RootState>,
    applyMiddleware(epics as Middleware),
  );
  epics.run(bleEpics);
  store.dispatch(setBluetoothStateAction('PoweredOn'));
  store.dispatch(startAction());
  await Promise.resolve();
  report([beacon(1)]);
  expect(selectBeaconList(store.getState())).toEqual([beacon(1)]);
  jest.advanceTimersByTime(5000);
  expect(send.mock.calls).toEqual([[{vehicle_id: 101, proximity: 'CLOSE'}]]);
  store.dispatch(stopAction());
  jest.useRealTimers();
});

it('removes beacons that were detected more than 500 m away, every 30 seconds', () => {
  const slice = [600, 501, 500].reduce<BluetoothSlice>(
    (state, meters) =>
      bluetoothReducer(state, foundBeaconsAction({beacons: [beacon(meters)], position: place(meters), lastSeen: 1})),
    bluetoothReducer(initial, foundBeaconsAction({beacons: [beacon(1)], position: null, lastSeen: 1})),
  );
  const stale = removeStaleBeaconsAction([beacon(501), beacon(600)]);
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('a 19999ms a 59999ms s', {a: startAction(), s: stopAction()});
    expectObservable(run(bleEpics, actions, {bluetooth: slice})).toBe('50000ms r', {r: stale});
    hot('50001ms a').subscribe(() => jest.mocked(selectPositionDataValueBySensorData).mockReturnValue(null));
  });
  expect(selectBeaconList({bluetooth: bluetoothReducer(slice, stale)} as RootState)).toEqual([beacon(1), beacon(500)]);
});

it.each([
  ['granted', 2],
  ['denied', 0],
])('watches the Bluetooth state only with permission, and until it is stopped (%s)', (permission, reports) => {
  jest.mocked(selectBluetoothPermissionStatus).mockReturnValue(permission);
  runEpicMarbles(({hot, cold, run, expectObservable}) => {
    jest.mocked(watchBluetoothState).mockImplementation(onState => {
      const subscription = cold('a-b--a', {a: 'PoweredOff', b: 'PoweredOn'}).subscribe(onState);
      return () => subscription.unsubscribe();
    });
    const actions = hot('a--s', {
      a: startBluetoothStateSubscriptionAction(),
      s: stopBluetoothStateSubscriptionAction(),
    });
    expectObservable(run(bleEpics, actions, {bluetooth: initial})).toBe(reports ? 'a-b' : '', {
      a: setBluetoothStateAction('PoweredOff'),
      b: setBluetoothStateAction('PoweredOn'),
    });
  });
});
