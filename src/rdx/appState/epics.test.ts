import {AppState} from 'react-native';
import type {UnknownAction} from 'redux';
import {BehaviorSubject, filter, map, merge, scan, startWith, Subject} from 'rxjs';

import {
  requestAppTransparencyPermissionAction,
  requestBluetoothPermissionAction,
  requestLocationPermissionAction,
} from '../appPermissions/actions';
import {stopBeaconsSearchingAction, stopBluetoothStateSubscriptionAction} from '../bluetooth/actions';
import type {EpicDependencies} from '../epicDependencies';
import type {AppEpic} from '../helpers/epics';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {currentPositionBySensorPollingStopAction} from '../position/actions';
import {restartEpicsOnError} from '../store/restartEpicsOnError';
import {
  appStateChangedAction,
  appStateInitAction,
  disableAppAction,
  watchAppStateStartAction,
  watchAppStateStopAction,
} from './actions';
import {rootAppStateEpic} from './epics';
import {appStateReducer, initialAppState} from './reducer';

const getActionTypes = (actions: UnknownAction[]) => actions.map(({type}) => type);

const throwingEpic: AppEpic = action$ =>
  action$.pipe(
    filter(({type}) => type === 'THROW'),
    map(() => {
      throw new Error('escaped');
    }),
  );

/** The epic itself emits "w". Here it is also an input, because the store passes emitted actions back to the epics. */
const incomingActionByMarble = {
  i: appStateInitAction(),
  l: requestLocationPermissionAction.failure(new Error('no')),
  b: requestBluetoothPermissionAction.success('denied'),
  t: {type: '@att/REQUEST_APP_TRANSPARENCY_PERMISSION_SUCCESS', payload: 'granted'},
  w: watchAppStateStartAction(),
  e: watchAppStateStopAction(),
  d: disableAppAction(),
  x: {type: 'THROW'},
};
const expectedActionByMarble = {
  l: requestLocationPermissionAction.request({}),
  b: requestBluetoothPermissionAction.request({}),
  t: requestAppTransparencyPermissionAction.request({}),
  w: watchAppStateStartAction(),
  c: appStateChangedAction('background'),
  P: currentPositionBySensorPollingStopAction(),
  B: stopBluetoothStateSubscriptionAction(),
  S: stopBeaconsSearchingAction(),
};

it.each([
  ['requests one permission after another, regardless of the results', 'i--l--b--t', 'l--b--t--(wc)'],
  [
    'requests permissions only once, but reports the current app state at every start',
    'i--l--b--tw-i--ei',
    'l--b--t--(wc)---(wc)',
  ],
  ['restarts after an error that has ended all epics', 'i--l--b--tw--x', 'l--b--t--(wc)(wc)'],
  ['repeats a permission request that was interrupted by an error', 'i--x--l', 'l--l--b'],
  ['does not restart after an error if it was stopped before', 'i--l--b--tw--ex', 'l--b--t--(wc)'],
  ['ends the startup when the app is disabled', 'i--d-----l', 'l--(PBS)'],
  ['ends all work permanently when the app is disabled', 'i--l--b--tw--d----ei-x', 'l--b--t--(wc)(PBS)'],
])('%s', (_name, actions, expected) => {
  AppState.currentState = 'background';
  runEpicMarbles(({hot, run, expectObservable}) => {
    const action$ = hot<UnknownAction>(actions, incomingActionByMarble);
    const state$ = action$.pipe(
      scan(appStateReducer, initialAppState),
      startWith(initialAppState),
      map(appState => ({appState})),
    );
    const epic = restartEpicsOnError([rootAppStateEpic, throwingEpic]);
    const output$ = run(epic, action$, state$, {crashReporter: {captureException: jest.fn()}});
    expectObservable(output$).toBe(expected, expectedActionByMarble);
  });
});

it("watches the platform's app state with a single listener, and starts and stops the foreground work", () => {
  const listeners = new Set<(state: string) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener as (state: string) => void);
    return {remove: () => listeners.delete(listener as (state: string) => void)} as never;
  });
  const action$ = new Subject<UnknownAction>();
  const state$ = new BehaviorSubject({appState: {currentState: 'active', isAppDisabled: false}});
  const emitted: UnknownAction[] = [];
  const output$ = rootAppStateEpic(action$, state$ as never, {} as EpicDependencies);
  merge(output$).subscribe(action => emitted.push(action));
  const report = (state: string) => listeners.forEach(listener => listener(state));

  action$.next(watchAppStateStartAction());
  action$.next(watchAppStateStartAction());
  expect(listeners.size).toBe(1);
  report('active');
  expect(emitted).toEqual([]);
  report('background');
  expect(emitted).toEqual([appStateChangedAction('background')]);

  emitted.length = 0;
  action$.next(appStateChangedAction('inactive'));
  expect(getActionTypes(emitted)).toEqual([
    '@location/CURRENT_POSITION_BY_SENSOR_POLLING_STOP',
    '@bluetoothState/STOP_STATE_SUBSCRIPTION',
    '@iot/STOP_BEACONS_SEARCHING',
  ]);
  action$.next(watchAppStateStopAction());
  expect(listeners.size).toBe(0);
});
