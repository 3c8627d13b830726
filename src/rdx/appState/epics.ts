import {AppState} from 'react-native';
import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {
  concat,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  ignoreElements,
  map,
  merge,
  mergeMap,
  Observable,
  of,
  switchMap,
  take,
  takeUntil,
} from 'rxjs';

import {
  checkBluetoothPermissionAction,
  checkLocationPermissionAction,
  requestAppTransparencyPermissionAction,
  requestBluetoothPermissionAction,
  requestLocationPermissionAction,
} from '../appPermissions/actions';
import {
  startBeaconsSearchingAction,
  startBluetoothStateSubscriptionAction,
  stopBeaconsSearchingAction,
  stopBluetoothStateSubscriptionAction,
} from '../bluetooth/actions';
import {type AppEpic, ofAction} from '../helpers/epics';
import {
  currentPositionBySensorPollingStartAction,
  currentPositionBySensorPollingStopAction,
  getCurrentPositionBySensorAction,
} from '../position/actions';
import {appStateChangedAction, disableAppAction, watchAppStateStartAction, watchAppStateStopAction} from './actions';
import {getCurrentAppState, selectArePermissionRequestsFinished, selectIsAppStarted} from './selectors';

const permissionAsyncActions = [
  requestLocationPermissionAction,
  requestBluetoothPermissionAction,
  requestAppTransparencyPermissionAction,
];

/** Requests one permission after another. Continues even if a permission is denied. */
const requestPermissionsInSequence = (action$: Observable<UnknownAction>) =>
  concat(
    ...permissionAsyncActions.map(({request, success, failure}) => {
      const outcome$ = action$.pipe(ofAction(success, failure), take(1), ignoreElements());
      // Subscribe to the result before sending the request. If the status is already stored, the result arrives
      // immediately and would be missed otherwise.
      return merge(outcome$, of(request({})));
    }),
  );

/**
 * Requests permissions, then starts watching the app state. This is triggered by the state instead of an action, so it
 * also happens when all epics restart after an error.
 *
 * Dispatches the current app state even if it hasn't changed, because this action also starts the foreground work, such
 * as position updates.
 */
const appStartEpic: AppEpic = (action$, state$) =>
  state$.pipe(
    map(selectIsAppStarted),
    distinctUntilChanged(),
    switchMap(isStarted => {
      if (!isStarted) return EMPTY;
      const permissionRequests$ = selectArePermissionRequestsFinished(state$.value)
        ? EMPTY
        : requestPermissionsInSequence(action$);
      const watchStart$ = defer(() => of(watchAppStateStartAction(), appStateChangedAction(AppState.currentState)));
      return concat(permissionRequests$, watchStart$);
    }),
  );

const platformAppState$ = new Observable<string>(subscriber => {
  const subscription = AppState.addEventListener('change', state => subscriber.next(state));
  return () => subscription.remove();
});

const appStateWatchEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(watchAppStateStartAction),
    switchMap(() =>
      platformAppState$.pipe(
        filter(state => state !== getCurrentAppState(state$.value)),
        map(appStateChangedAction),
        takeUntil(action$.pipe(ofAction(watchAppStateStopAction, disableAppAction))),
      ),
    ),
  );

const appActiveEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(appStateChangedAction),
    filter(({payload}) => payload === 'active'),
    mergeMap(() => [
      checkLocationPermissionAction.request(),
      checkBluetoothPermissionAction.request(),
      getCurrentPositionBySensorAction(),
      currentPositionBySensorPollingStartAction(),
      startBluetoothStateSubscriptionAction(),
      startBeaconsSearchingAction(),
    ]),
  );

const appInactiveEpic: AppEpic = action$ =>
  merge(
    action$.pipe(
      ofAction(appStateChangedAction),
      filter(({payload}) => payload === 'inactive' || payload === 'background'),
    ),
    action$.pipe(ofAction(disableAppAction)),
  ).pipe(
    mergeMap(() => [
      currentPositionBySensorPollingStopAction(),
      stopBluetoothStateSubscriptionAction(),
      stopBeaconsSearchingAction(),
    ]),
  );

export const rootAppStateEpic = combineEpics(appStartEpic, appStateWatchEpic, appActiveEpic, appInactiveEpic);
