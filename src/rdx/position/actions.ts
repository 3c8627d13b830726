import {createAction} from '../helpers/actions';
import type {SensorReading} from './types';

/** Sent once per run. */
export const firstSensorPositionAction = createAction<SensorReading>('@location/FIRST_SENSOR_POSITION');
export const nextPositionBySensorAction = createAction<SensorReading>('@location/NEXT_POSITION_BY_SENSOR');
export const nextPositionBySensorSignificantlyChangedAction = createAction<SensorReading>(
  '@location/NEXT_POSITION_BY_SENSOR_SIGNIFICANTLY_CHANGED',
);
export const getCurrentPositionBySensorAction = createAction('@location/GET_CURRENT_POSITION_BY_SENSOR');
export const currentPositionBySensorPollingStartAction = createAction(
  '@location/CURRENT_POSITION_BY_SENSOR_POLLING_START',
);
export const currentPositionBySensorPollingStopAction = createAction(
  '@location/CURRENT_POSITION_BY_SENSOR_POLLING_STOP',
);
