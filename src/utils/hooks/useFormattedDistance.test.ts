import {createIntl} from 'react-intl';

import {type MeasurementSystem} from '../MeasurementSystem';
import {formatMetersAsDistance} from './useFormattedDistance';

const {kilometreAbbrev, metreAbbrev, mileAbbrev, footAbbrev} = $tk.global;
const messages = {[kilometreAbbrev]: 'km', [metreAbbrev]: 'm', [mileAbbrev]: 'mi', [footAbbrev]: 'ft'};
const intl = createIntl({locale: 'en-US', messages});

test.each([
  [999, 'metric', '999 m'],
  [1000, 'metric', '1.0 km'],
  [1250, 'metric', '1.3 km'],
  [1450, 'metric', '1.4 km'],
  [9960, 'metric', '10.0 km'],
  [10_000, 'metric', '10 km'],
  [10_500, 'metric', '11 km'],
  [160, 'imperial', '525 ft'],
  [161, 'imperial', '0.1 mi'],
  [16_093, 'imperial', '10.0 mi'],
  [16_094, 'imperial', '10 mi'],
  [1000, 'nautical' as MeasurementSystem, '1.0 km'],
] as [number, MeasurementSystem, string][])(
  'formats %d meters in the %s system as "%s"',
  (meters, system, expected) => {
    expect(formatMetersAsDistance(meters, system, intl)).toBe(expected);
  },
);
