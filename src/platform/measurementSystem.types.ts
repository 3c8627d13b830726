import {type MeasurementSystem} from '../utils/MeasurementSystem';

/** The measurement system that the device's locale settings ask for. */
export type GetDeviceMeasurementSystem = () => MeasurementSystem;
