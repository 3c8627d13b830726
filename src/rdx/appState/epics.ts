import {AppState} from 'react-native';
import {combineEpics} from 'redux-observable';
import {concat, filter, ignoreElements, map, merge, mergeMap, Observable, of, switchMap, take, takeUntil} from 'rxjs';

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
import {appStateChangedAction, appStateInitAction, watchAppStateStartAction, watchAppStateStopAction} from './actions';
import {getCurrentAppState} from './selectors';

const permissionRequests = [
  requestLocationPermissionAction,
  requestBluetoothPermissionAction,
  requestAppTransparencyPermissionAction,
];

/** Asks one question after another; any answer leads to the next. */
const appInitEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(appStateInitAction),
    take(1),
    switchMap(() =>
      concat(
        ...permissionRequests.map(({request, success, failure}) => {
          const answer$ = action$.pipe(
            filter(action => success.match(action) || failure.match(action)),
            take(1),
            ignoreElements(),
          );
          // The wait comes first: a stored status answers at once.
          return merge(answer$, of(request({})));
        }),
        of(watchAppStateStartAction(), appStateChangedAction('active')),
      ),
    ),
  );

/** The app is drawn afresh after an error, which ends the watch. It then starts again without questions. */
const appRestartEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(watchAppStateStopAction),
    switchMap(() => action$.pipe(ofAction(appStateInitAction), take(1))),
    map(() => watchAppStateStartAction()),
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
        takeUntil(action$.pipe(ofAction(watchAppStateStopAction))),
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
  action$.pipe(
    ofAction(appStateChangedAction),
    filter(({payload}) => payload === 'inactive' || payload === 'background'),
    mergeMap(() => [
      currentPositionBySensorPollingStopAction(),
      stopBluetoothStateSubscriptionAction(),
      stopBeaconsSearchingAction(),
    ]),
  );

export const rootAppStateEpic = combineEpics(
  appInitEpic,
  appRestartEpic,
  appStateWatchEpic,
  appActiveEpic,
  appInactiveEpic,
);
