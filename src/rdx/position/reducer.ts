import {createReducer, on} from '../helpers/reducers';
import {nextPositionBySensorAction} from './actions';
import type {SensorReading} from './types';

export interface PositionSlice {
  sensorData: SensorReading | null;
}

export const positionReducer = createReducer<PositionSlice>({sensorData: null}, [
  on(nextPositionBySensorAction, (state, sensorData) => ({...state, sensorData})),
]);
