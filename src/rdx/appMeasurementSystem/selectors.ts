import {type AppMeasurementSystemState} from './reducer';

export const selectAppMeasurementSystem = (state: {appMeasurementSystem: AppMeasurementSystemState}) =>
  state.appMeasurementSystem.measurementSystem;
