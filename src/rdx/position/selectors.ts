import {createSelector} from 'reselect';

import type {RootState} from '../rootState';
import {PositionData} from './PositionData';

export const selectPositionSensorData = (state: RootState) => state.position.sensorData;

export const selectPositionDataValueBySensorData = createSelector(
  [selectPositionSensorData],
  PositionData.fromSensorData,
);
