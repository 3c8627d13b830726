import type {GeolocationErrorCode, PositionReading} from '../../platform/geolocation.types';
import {createAction} from '../helpers/actions';

/** Reads the current position once. */
export const getCurrentPositionBySensorAction = createAction('@location/GET_CURRENT_POSITION_BY_SENSOR');
export const currentPositionBySensorPollingStartAction = createAction(
  '@location/CURRENT_POSITION_BY_SENSOR_POLLING_START',
);
export const currentPositionBySensorPollingStopAction = createAction(
  '@location/CURRENT_POSITION_BY_SENSOR_POLLING_STOP',
);
/** Replaces the sensor's position until the app is closed. */
export const overrideSensorPositionAction = createAction<{latitude: number; longitude: number}>(
  '@location/OVERRIDE_SENSOR_POSITION',
);

export const nextPositionBySensorAction = createAction<PositionReading>('@location/NEXT_POSITION_BY_SENSOR');
export const nextPositionBySensorSignificantlyChangedAction = createAction<PositionReading>(
  '@location/NEXT_POSITION_BY_SENSOR_SIGNIFICANTLY_CHANGED',
);
/** Dispatched only once, when the first position is known. */
export const firstSensorPositionAction = createAction<PositionReading>('@location/FIRST_SENSOR_POSITION');
/** The payload is undefined if the request for the position has timed out. */
export const positionBySensorErrorAction = createAction<GeolocationErrorCode | void>(
  '@location/POSITION_BY_SENSOR_ERROR',
);
