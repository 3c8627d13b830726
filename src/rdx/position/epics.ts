import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, defer, filter, mergeMap, Observable, of, switchMap, takeUntil, timeout} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import {geolocation} from '../../platform/geolocation';
import {type GeolocationError, GeolocationErrorCode, type PositionReading} from '../../platform/geolocation.types';
import {requestLocationPermissionAction} from '../appPermissions/actions';
import {type AppEpic, ofAction} from '../helpers/epics';
import type {RootState} from '../rootState';
import {
  currentPositionBySensorPollingStartAction,
  currentPositionBySensorPollingStopAction,
  firstSensorPositionAction,
  getCurrentPositionBySensorAction,
  nextPositionBySensorAction,
  nextPositionBySensorSignificantlyChangedAction,
  positionBySensorErrorAction,
} from './actions';
import {PositionData} from './PositionData';
import {selectPositionDataValueBySensorData} from './selectors';
import {throttleLatest} from './throttleLatest';

const {positionSensor} = appConfig;

const isPermissionOrSettingsError = ({code}: GeolocationError) =>
  code === GeolocationErrorCode.PERMISSION_DENIED || code === GeolocationErrorCode.SETTINGS_NOT_SATISFIED;

const getCurrentPositionEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getCurrentPositionBySensorAction),
    mergeMap(() =>
      defer(() => geolocation.getCurrentPosition()).pipe(
        timeout(positionSensor.timeout),
        mergeMap(reading => createPositionActions(reading, state$.value)),
        catchError((error: GeolocationError) =>
          of(
            isPermissionOrSettingsError(error)
              ? requestLocationPermissionAction.request({})
              : positionBySensorErrorAction(error.code),
          ),
        ),
      ),
    ),
  );

/**
 * Emits an error only if the permission is missing or location services are off. After any other error, the platform
 * keeps watching the position.
 */
const sensorReadings$ = new Observable<PositionReading>(subscriber =>
  geolocation.watchPosition(
    positionSensor,
    reading => subscriber.next(reading),
    error => {
      if (isPermissionOrSettingsError(error)) subscriber.error(error);
    },
  ),
);

function createPositionActions(reading: PositionReading, state: RootState): UnknownAction[] {
  const current = selectPositionDataValueBySensorData(state);
  const next = PositionData.fromSensorData(reading);
  return [
    nextPositionBySensorAction(reading),
    ...(PositionData.isDistant(current, next) ? [nextPositionBySensorSignificantlyChangedAction(reading)] : []),
    ...(current ? [] : [firstSensorPositionAction(reading)]),
  ];
}

const hasMoved = (reading: PositionReading, state: RootState) =>
  !PositionData.isEqual(selectPositionDataValueBySensorData(state), PositionData.fromSensorData(reading));

const currentPositionPollingEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(currentPositionBySensorPollingStartAction),
    switchMap(() =>
      sensorReadings$.pipe(
        throttleLatest(positionSensor.interval),
        filter(reading => hasMoved(reading, state$.value)),
        mergeMap(reading => createPositionActions(reading, state$.value)),
        catchError(() => of(requestLocationPermissionAction.request({force: true}))),
        takeUntil(action$.pipe(ofAction(currentPositionBySensorPollingStopAction))),
      ),
    ),
  );

export const positionEpic = combineEpics(getCurrentPositionEpic, currentPositionPollingEpic);
