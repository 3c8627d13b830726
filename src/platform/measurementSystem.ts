import {getLocales} from 'expo-localization';

import {MeasurementSystem} from '../utils/MeasurementSystem';

export const getDeviceMeasurementSystem = (): MeasurementSystem =>
  getLocales()[0]?.measurementSystem === 'metric' ? MeasurementSystem.Metric : MeasurementSystem.Imperial;
