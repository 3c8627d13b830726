import type {GeolocationErrorCode, PositionReading} from '../../platform/geolocation.types';
import {createReducer, on} from '../helpers/reducers';
import {nextPositionBySensorAction, overrideSensorPositionAction, positionBySensorErrorAction} from './actions';

export interface PositionSlice {
  sensorDataOverride: PositionReading | null;
  sensorData: PositionReading | null;
  /** Null if there is no error. Undefined if the last reading has timed out, because a timeout has no error code. */
  sensorError: GeolocationErrorCode | null | void;
}

export const positionReducer = createReducer<PositionSlice>(
  {sensorDataOverride: null, sensorData: null, sensorError: null},
  [
    on(overrideSensorPositionAction, (state, place) => ({
      ...state,
      sensorDataOverride: {
        coords: {...place, accuracy: Infinity, altitude: null, heading: null, speed: null},
        timestamp: Date.now(),
      },
    })),
    on(nextPositionBySensorAction, (state, sensorData) => ({...state, sensorData, sensorError: null})),
    on(positionBySensorErrorAction, (state, sensorError) => ({...state, sensorError})),
  ],
);
