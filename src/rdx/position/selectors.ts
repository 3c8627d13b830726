import {createSelector} from 'reselect';

import type {RootState} from '../rootState';
import {PositionData} from './PositionData';

export const selectPositionSensorData = (state: RootState) =>
  state.position.sensorDataOverride ?? state.position.sensorData;
export const selectPositionSensorError = (state: RootState) => state.position.sensorError;

export const selectPositionDataValueBySensorData = createSelector(
  [selectPositionSensorData],
  PositionData.fromSensorData,
);

export const selectAvailablePositionData = createSelector([selectPositionDataValueBySensorData], position =>
  position ? {lat: position.lat, lng: position.lng} : null,
);
