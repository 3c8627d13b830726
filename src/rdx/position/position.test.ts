import {map, NEVER} from 'rxjs';

import {geolocation} from '../../platform/geolocation';
import {GeolocationError, GeolocationErrorCode, type PositionReading} from '../../platform/geolocation.types';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import type {RootState} from '../rootState';
import {
  currentPositionBySensorPollingStartAction as start,
  currentPositionBySensorPollingStopAction as stop,
  getCurrentPositionBySensorAction as readOnce,
  nextPositionBySensorAction,
  overrideSensorPositionAction,
  positionBySensorErrorAction,
} from './actions';
import {positionEpic} from './epics';
import {PositionData} from './PositionData';
import {positionReducer} from './reducer';
import {selectAvailablePositionData, selectPositionDataValueBySensorData} from './selectors';
import {throttleLatest} from './throttleLatest';

const reading = (latitude: number, longitude = 25, timestamp = 1): PositionReading => ({
  coords: {latitude, longitude, accuracy: 5},
  timestamp,
});
const createStateAtPosition = (place: PositionReading | null) =>
  ({position: {sensorDataOverride: null, sensorData: place, sensorError: null}}) as RootState;

const request = '@position/REQUEST_LOCATION_PERMISSION_REQUEST';
const next = '@location/NEXT_POSITION_BY_SENSOR';
const significantMoveActionType = '@location/NEXT_POSITION_BY_SENSOR_SIGNIFICANTLY_CHANGED';
const firstPositionActionType = '@location/FIRST_SENSOR_POSITION';
const failed = '@location/POSITION_BY_SENSOR_ERROR';

it.each([
  [54.68721, 54.68724, true, false],
  [54.6872, 54.6874, false, false],
  [54.64, 54.66, false, true],
  [-0.00001, 0.00001, true, false],
])('%d and %d: equal %s, distant %s', (a, b, isEqual, isDistant) => {
  const [from, to] = [PositionData.fromSensorData(reading(a)), PositionData.fromSensorData(reading(b))];
  expect([PositionData.isEqual(from, to), PositionData.isDistant(from, to)]).toEqual([isEqual, isDistant]);
  expect([PositionData.isEqual(from, null), PositionData.isDistant(null, to)]).toEqual([false, false]);
});

it('emits the latest value at the end of the window, and the next one immediately', () => {
  runEpicMarbles(({hot, expectObservable}) => {
    const source = hot('a 99ms b 249ms c 349ms d 600ms |');
    expectObservable(source.pipe(throttleLatest(300))).toBe('a 299ms b 49ms c 349ms d 600ms |');
  });
});

it('prefers a manual position to the sensor, and returns the same object for equal readings', () => {
  const sensed = {position: positionReducer(undefined, nextPositionBySensorAction(reading(54)))} as RootState;
  expect(selectPositionDataValueBySensorData({...sensed})).toBe(selectPositionDataValueBySensorData({...sensed}));
  const overridden = positionReducer(sensed.position, overrideSensorPositionAction({latitude: 1, longitude: 2}));
  const later = positionReducer(overridden, nextPositionBySensorAction(reading(55)));
  expect(selectAvailablePositionData({position: later} as RootState)).toEqual({lat: 1, lng: 2});
});

it('resets the stored error after a successful reading', () => {
  const state = positionReducer(undefined, positionBySensorErrorAction(GeolocationErrorCode.UNAVAILABLE));
  expect(state.sensorError).toBe('unavailable');
  expect(positionReducer(state, nextPositionBySensorAction(reading(54))).sensorError).toBeNull();
});

describe('single reading', () => {
  const getCurrentPositionSpy = jest.spyOn(geolocation, 'getCurrentPosition');

  it.each([
    ['no known position', null, [next, firstPositionActionType]],
    ['a distant known position', reading(10), [next, significantMoveActionType]],
    ['the same known position', reading(54), [next]],
  ])('dispatches the right actions with %s', (_name, known, expected) => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      getCurrentPositionSpy.mockReturnValue(cold('5ms (a|)', {a: reading(54)}) as never);
      const types$ = run(positionEpic, hot('a', {a: readOnce()}), createStateAtPosition(known)).pipe(
        map(({type}) => type),
      );
      expectObservable(types$).toBe(`5ms (${'abc'.slice(0, expected.length)})`, {a: expected[0], b: expected[1]});
    });
  });

  it.each([
    [GeolocationErrorCode.PERMISSION_DENIED, {type: request, payload: {}}],
    [GeolocationErrorCode.SETTINGS_NOT_SATISFIED, {type: request, payload: {}}],
    [GeolocationErrorCode.UNAVAILABLE, {type: failed, payload: 'unavailable'}],
  ])('handles the error %s with %o', (code, expected) => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      getCurrentPositionSpy.mockReturnValue(cold('#', {}, new GeolocationError(code)) as never);
      expectObservable(run(positionEpic, hot('a', {a: readOnce()}), createStateAtPosition(null))).toBe('a', {
        a: expected,
      });
    });
  });

  it('times out after two minutes with an error that has no code', () => {
    runEpicMarbles(({hot, run, expectObservable}) => {
      getCurrentPositionSpy.mockReturnValue(NEVER as never);
      const output$ = run(positionEpic, hot('a', {a: readOnce()}), createStateAtPosition(null));
      expectObservable(output$).toBe('120000ms a', {a: {type: failed}});
    });
  });
});

describe('position watch', () => {
  type Watch = Parameters<typeof geolocation.watchPosition>;
  let watches: {report: Watch[1]; fail: Watch[2]}[];
  beforeEach(() => {
    watches = [];
    jest.spyOn(geolocation, 'watchPosition').mockImplementation((_options, report, fail) => {
      const watch = {report, fail};
      watches.push(watch);
      return () => void watches.splice(watches.indexOf(watch), 1);
    });
  });

  it.each([
    ['an unknown position', null, [next, firstPositionActionType]],
    ['the same position', reading(54.00001), []],
    ['a nearby position', reading(54.001), [next]],
    ['a distant position', reading(55), [next, significantMoveActionType]],
  ])('dispatches the right actions after a move from %s', (_name, known, expected) => {
    runEpicMarbles(({hot, cold, run, flush}) => {
      const types: string[] = [];
      run(positionEpic, hot('a', {a: start()}), createStateAtPosition(known)).subscribe(({type}) => types.push(type));
      cold('-a').subscribe(() => watches[0]!.report(reading(54)));
      flush();
      expect(types).toEqual(expected);
    });
  });

  it('continues after a temporary error, requests the permission if it was denied, and never runs twice', () => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      const steps: Record<string, () => void> = {
        e: () => watches[0]!.fail(new GeolocationError(GeolocationErrorCode.UNAVAILABLE)),
        n: () => expect(watches).toHaveLength(1),
        r: () => watches[0]!.fail(new GeolocationError(GeolocationErrorCode.PERMISSION_DENIED)),
        z: () => expect(watches).toHaveLength(0),
      };
      const actions$ = hot('a-a-----a-s', {a: start(), s: stop()});
      expectObservable(run(positionEpic, actions$, createStateAtPosition(null))).toBe('------r', {
        r: {type: request, payload: {force: true}},
      });
      cold('-n-en-rz-n-z').subscribe(step => steps[step]!());
    });
  });
});
