import {getLocales} from 'expo-localization';

import {MeasurementSystem} from '../utils/MeasurementSystem';
import {type GetDeviceMeasurementSystem} from './measurementSystem.types';

const imperialRegions = ['US', 'GB', 'LR', 'MM'];

// Browsers don't expose the measurement system, so derive it from the region in the browser's language setting.
export const getDeviceMeasurementSystem: GetDeviceMeasurementSystem = () =>
  imperialRegions.includes(getLocales()[0]?.regionCode ?? '') ? MeasurementSystem.Imperial : MeasurementSystem.Metric;
