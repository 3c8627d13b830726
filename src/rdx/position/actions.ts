import {createAction} from '../helpers/actions';
import type {SensorReading} from './types';

export const nextPositionBySensorAction = createAction<SensorReading>('@location/NEXT_POSITION_BY_SENSOR');
export const nextPositionBySensorSignificantlyChangedAction = createAction<SensorReading>(
  '@location/NEXT_POSITION_BY_SENSOR_SIGNIFICANTLY_CHANGED',
);
