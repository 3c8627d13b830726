import type {RootState} from '../rootState';

export const selectAppMeasurementSystem = (state: RootState) => state.appMeasurementSystem.measurementSystem;
