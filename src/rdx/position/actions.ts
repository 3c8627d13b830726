import type {GeolocationErrorCode, SensorReading} from '../../platform/geolocation.types';
import {createAction} from '../helpers/actions';

/** Takes one reading now. */
export const getCurrentPositionBySensorAction = createAction('@location/GET_CURRENT_POSITION_BY_SENSOR');
export const currentPositionBySensorPollingStartAction = createAction(
  '@location/CURRENT_POSITION_BY_SENSOR_POLLING_START',
);
export const currentPositionBySensorPollingStopAction = createAction(
  '@location/CURRENT_POSITION_BY_SENSOR_POLLING_STOP',
);
/** Takes the place of the sensor until the app ends. */
export const overrideSensorPositionAction = createAction<{latitude: number; longitude: number}>(
  '@location/OVERRIDE_SENSOR_POSITION',
);

export const nextPositionBySensorAction = createAction<SensorReading>('@location/NEXT_POSITION_BY_SENSOR');
export const nextPositionBySensorSignificantlyChangedAction = createAction<SensorReading>(
  '@location/NEXT_POSITION_BY_SENSOR_SIGNIFICANTLY_CHANGED',
);
/** Sent once per run. */
export const firstSensorPositionAction = createAction<SensorReading>('@location/FIRST_SENSOR_POSITION');
/** Without a code when the service did not answer in time. */
export const positionBySensorErrorAction = createAction<GeolocationErrorCode | void>(
  '@location/POSITION_BY_SENSOR_ERROR',
);
