import {getLocales} from 'expo-localization';

import {MeasurementSystem} from '../utils/MeasurementSystem';

const imperialRegionCodes = ['US', 'GB', 'LR', 'MM'];

// Browsers don't expose the measurement system, so derive it from the region in the browser's language setting.
export const getDeviceMeasurementSystem = (): MeasurementSystem =>
  imperialRegionCodes.includes(getLocales()[0]?.regionCode ?? '')
    ? MeasurementSystem.Imperial
    : MeasurementSystem.Metric;
