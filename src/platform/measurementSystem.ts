import {getLocales} from 'expo-localization';

import {MeasurementSystem} from '../utils/MeasurementSystem';
import {type GetDeviceMeasurementSystem} from './measurementSystem.types';

export const getDeviceMeasurementSystem: GetDeviceMeasurementSystem = () =>
  getLocales()[0]?.measurementSystem === 'metric' ? MeasurementSystem.Metric : MeasurementSystem.Imperial;
