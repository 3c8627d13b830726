import {AppState} from 'react-native';
import type {UnknownAction} from 'redux';
import {BehaviorSubject, map, merge, Subject} from 'rxjs';

import {requestBluetoothPermissionAction, requestLocationPermissionAction} from '../appPermissions/actions';
import type {EpicDependencies} from '../epicDependencies';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {appStateChangedAction, appStateInitAction, watchAppStateStartAction, watchAppStateStopAction} from './actions';
import {rootAppStateEpic} from './epics';

const typesOf = (actions: UnknownAction[]) => actions.map(({type}) => type);

it('asks for one permission after another, whatever the answers, and only once', () => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('i--l--b--t--i--ei', {
      e: watchAppStateStopAction(),
      i: appStateInitAction(),
      l: requestLocationPermissionAction.failure(new Error('no')),
      b: requestBluetoothPermissionAction.success('denied'),
      t: {type: '@att/REQUEST_APP_TRANSPARENCY_PERMISSION_SUCCESS', payload: 'granted'},
    });
    const state = {appState: {currentState: 'active', isAppDisabled: false}};
    expectObservable(run(rootAppStateEpic, actions, state).pipe(map(({type}) => type))).toBe('l--b--t--(wc)---w', {
      l: '@position/REQUEST_LOCATION_PERMISSION_REQUEST',
      b: '@ble/REQUEST_BLUETOOTH_PERMISSION_REQUEST',
      t: '@att/REQUEST_APP_TRANSPARENCY_PERMISSION_REQUEST',
      w: '@appState/WATCH_APP_STATE_START',
      c: '@appState/APP_STATE_CHANGED',
    });
  });
});

it('follows the platform with one listener, and starts and stops the foreground work', () => {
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
  expect(typesOf(emitted)).toEqual([
    '@location/CURRENT_POSITION_BY_SENSOR_POLLING_STOP',
    '@bluetoothState/STOP_STATE_SUBSCRIPTION',
    '@iot/STOP_BEACONS_SEARCHING',
  ]);
  action$.next(watchAppStateStopAction());
  expect(listeners.size).toBe(0);
});
