import {getDeviceMeasurementSystem} from '../../platform/measurementSystem';
import {type MeasurementSystem} from '../../utils/MeasurementSystem';
import {createReducer, on} from '../helpers/reducers';
import {setAppMeasurementSystemAction} from './actions';

export interface AppMeasurementSystemState {
  measurementSystem: MeasurementSystem;
}

const initialState: AppMeasurementSystemState = {measurementSystem: getDeviceMeasurementSystem()};

export const appMeasurementSystemReducer = createReducer(initialState, [
  on(setAppMeasurementSystemAction, (_state, measurementSystem) => ({measurementSystem})),
]);
