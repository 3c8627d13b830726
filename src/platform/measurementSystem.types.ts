import {type MeasurementSystem} from '../utils/MeasurementSystem';

/** Returns the measurement system from the device's locale settings. */
export type GetDeviceMeasurementSystem = () => MeasurementSystem;
