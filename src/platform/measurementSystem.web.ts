import {getLocales} from 'expo-localization';

import {MeasurementSystem} from '../utils/MeasurementSystem';
import {type GetDeviceMeasurementSystem} from './measurementSystem.types';

const imperialRegions = ['US', 'GB', 'LR', 'MM'];

// A browser tells its language, but no measurement system.
export const getDeviceMeasurementSystem: GetDeviceMeasurementSystem = () =>
  imperialRegions.includes(getLocales()[0]?.regionCode ?? '') ? MeasurementSystem.Imperial : MeasurementSystem.Metric;
