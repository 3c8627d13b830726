import {combineEpics, type StateObservable} from 'redux-observable';
import {
  catchError,
  debounceTime,
  defer,
  distinctUntilChanged,
  distinctUntilKeyChanged,
  EMPTY,
  filter,
  finalize,
  from,
  groupBy,
  ignoreElements,
  interval,
  map,
  mergeMap,
  Observable,
  switchMap,
  takeUntil,
  throttleTime,
  timestamp,
} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import {beacons} from '../../platform/beacons/beacons';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {watchBluetoothState} from '../../platform/beacons/watchBluetoothState';
import {PermissionStatus} from '../../platform/permissions.types';
import {calculateDistance} from '../../utils/calculateDistance';
import {debugLog} from '../../utils/debugLog';
import {selectBluetoothPermissionStatus} from '../appPermissions/selectors';
import {selectIsVehicleBeaconSearchEnabled} from '../charger/selectors';
import {selectLostVehicleByIotId} from '../collection/selectors';
import {flagsSyncSuccessAction} from '../flags/actions';
import {type AppEpic, ofAction} from '../helpers/epics';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import type {RootState} from '../rootState';
import {
  foundBeaconsAction,
  logDetectedBeaconsAction,
  removeStaleBeaconsAction,
  setBluetoothStateAction,
  startBeaconsSearchingAction,
  startBluetoothStateSubscriptionAction,
  stopBeaconsSearchingAction,
  stopBluetoothStateSubscriptionAction,
} from './actions';
import {getBeaconProximityForLog, getIotIdFromBeacon} from './beaconFunctions';
import {
  selectBeaconDetails,
  selectBeaconMap,
  selectBeaconsRegion,
  selectBeaconsUUID,
  selectBluetoothState,
} from './selectors';

const {lostVehicleSearch} = appConfig;

const isBluetoothPermitted = (state: RootState) => selectBluetoothPermissionStatus(state) === PermissionStatus.GRANTED;

const canSearchForBeacons = (state: RootState) =>
  selectIsVehicleBeaconSearchEnabled(state) &&
  isBluetoothPermitted(state) &&
  selectBluetoothState(state) === 'PoweredOn';

/**
 * Runs `run$` while the condition is met. Checking the condition once at the start isn't enough, because Android may
 * report the permission and the Bluetooth state later.
 */
const runWhileConditionIsMet = <Value>(
  state$: StateObservable<RootState>,
  isConditionMet: (state: RootState) => boolean,
  run$: Observable<Value>,
) =>
  state$.pipe(
    map(isConditionMet),
    distinctUntilChanged(),
    switchMap(isMet => (isMet ? run$ : EMPTY)),
  );

const detectedBeacons$ = new Observable<BeaconDetails[]>(subscriber => {
  const subscription = beacons.addBeaconsListener(list => subscriber.next(list));
  return () => subscription.remove();
});

const beaconSearch$ = defer(() => {
  const region = [selectBeaconsRegion(), selectBeaconsUUID()] as const;
  return from(beacons.startBeaconsSearching(...region)).pipe(
    switchMap(() => detectedBeacons$),
    // Ignore the error if the search can't start. The next start action tries again.
    catchError(() => EMPTY),
    finalize(() => void beacons.stopBeaconsSearching(...region).catch(() => undefined)),
  );
});

/**
 * False if the beacon lost its signal only a few seconds ago. In that case, the last reading with a signal is kept, so
 * that short interruptions aren't shown to the worker.
 */
function shouldStoreBeacon(beacon: BeaconDetails, now: number, state: RootState): boolean {
  const hasSignal = beacon.rssi !== 0;
  const lastSeen = selectBeaconMap(state)[getIotIdFromBeacon(beacon)]?.lastSeen ?? 0;
  return hasSignal || now - lastSeen > lostVehicleSearch.lostSignalTimeout;
}

const beaconsInitSearchEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(flagsSyncSuccessAction),
    map(() => startBeaconsSearchingAction()),
  );

const beaconsSearchingEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(startBeaconsSearchingAction),
    switchMap(() => {
      if (!canSearchForBeacons(state$.value)) debugLog('Beacon search is disabled');
      return runWhileConditionIsMet(state$, canSearchForBeacons, beaconSearch$).pipe(
        throttleTime(lostVehicleSearch.updateInterval),
        timestamp(),
        mergeMap(({value: detected, timestamp: lastSeen}) => {
          const found = detected.filter(beacon => shouldStoreBeacon(beacon, lastSeen, state$.value));
          if (found.length === 0) return [];
          const position = selectPositionDataValueBySensorData(state$.value);
          // Log the beacons before storing them, because the log compares their proximity with the stored one.
          return [logDetectedBeaconsAction(found), foundBeaconsAction({beacons: found, position, lastSeen})];
        }),
        takeUntil(action$.pipe(ofAction(stopBeaconsSearchingAction))),
      );
    }),
  );

const toBeaconLogEntry = (beacon: BeaconDetails, state: RootState) => {
  const iotId = getIotIdFromBeacon(beacon);
  return {
    vehicleId: selectLostVehicleByIotId(state, iotId)?.vehicle_id ?? 0,
    loggedProximity: getBeaconProximityForLog(beacon),
    beaconProximity: beacon.proximity,
    isChanged: beacon.proximity !== selectBeaconDetails(state, iotId)?.proximity,
  };
};

/**
 * Reports to the backend how close the worker is to each lost vehicle. Waits until the proximity has been stable for a
 * while, so that not every fluctuation causes a request.
 */
const beaconsLoggingEpic: AppEpic = (action$, state$, {serverApi}) =>
  action$.pipe(
    ofAction(logDetectedBeaconsAction),
    mergeMap(({payload}) => payload.map(beacon => toBeaconLogEntry(beacon, state$.value))),
    filter(({vehicleId, isChanged}) => vehicleId !== 0 && isChanged),
    groupBy(({vehicleId}) => vehicleId),
    mergeMap(entriesOfVehicle$ =>
      entriesOfVehicle$.pipe(
        debounceTime(lostVehicleSearch.logDebounceTime),
        distinctUntilKeyChanged('beaconProximity'),
        switchMap(({vehicleId, loggedProximity}) =>
          defer(() =>
            serverApi.rentalBluetoothSearch.chargerBluetoothSearchAttemptLog({
              vehicle_id: vehicleId,
              proximity: loggedProximity,
            }),
          ).pipe(catchError(() => EMPTY)),
        ),
      ),
    ),
    ignoreElements(),
  );

function findDistantBeacons(state: RootState): BeaconDetails[] {
  const current = selectPositionDataValueBySensorData(state);
  if (!current) return [];
  return Object.values(selectBeaconMap(state))
    .filter(({position}) => position && calculateDistance(position, current) > lostVehicleSearch.cleanupDistance)
    .map(({beacon}) => beacon);
}

const beaconsCleanupEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(startBeaconsSearchingAction),
    switchMap(() =>
      interval(lostVehicleSearch.cleanupInterval).pipe(
        map(() => findDistantBeacons(state$.value)),
        filter(stale => stale.length > 0),
        map(removeStaleBeaconsAction),
        takeUntil(action$.pipe(ofAction(stopBeaconsSearchingAction))),
      ),
    ),
  );

const bluetoothStates$ = new Observable<string>(subscriber => watchBluetoothState(state => subscriber.next(state)));

const bluetoothStateSubscriptionEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(startBluetoothStateSubscriptionAction),
    switchMap(() =>
      runWhileConditionIsMet(state$, isBluetoothPermitted, bluetoothStates$).pipe(
        map(setBluetoothStateAction),
        takeUntil(action$.pipe(ofAction(stopBluetoothStateSubscriptionAction))),
      ),
    ),
  );

const beaconsEpic = combineEpics(beaconsInitSearchEpic, beaconsSearchingEpic, beaconsLoggingEpic, beaconsCleanupEpic);
const bluetoothStateEpics = combineEpics(bluetoothStateSubscriptionEpic);

export const bleEpics = combineEpics(beaconsEpic, bluetoothStateEpics);
