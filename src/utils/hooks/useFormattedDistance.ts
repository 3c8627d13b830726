import {useCallback} from 'react';
import {type IntlShape, useIntl} from 'react-intl';

import {calculateDistance, type Coordinates} from '../calculateDistance';
import {MeasurementSystem} from '../MeasurementSystem';

const milesPerMeter = 0.000621371;
const feetPerMeter = 3.28084;

/**
 * Don't replace `toFixed` with `Math.round(value * 10) / 10`: they round differently. 1450 m must be shown as 1.4 km,
 * not 1.5 km.
 */
const formatDistanceAmount = (value: number) => (value >= 10 ? String(Math.round(value)) : value.toFixed(1));

function getDistanceAmountAndUnitId(meters: number, system: MeasurementSystem): [amount: string, unitId: string] {
  if (system === MeasurementSystem.Imperial) {
    const miles = meters * milesPerMeter;
    return miles < 0.1
      ? [String(Math.round(meters * feetPerMeter)), $tk.global.footAbbrev]
      : [formatDistanceAmount(miles), $tk.global.mileAbbrev];
  }
  return meters < 1000
    ? [String(meters), $tk.global.metreAbbrev]
    : [formatDistanceAmount(meters / 1000), $tk.global.kilometreAbbrev];
}

export function formatMetersAsDistance(meters: number, system: MeasurementSystem, intl: IntlShape): string {
  const [amount, unitId] = getDistanceAmountAndUnitId(meters, system);
  return `${amount} ${intl.formatMessage({id: unitId})}`;
}

export function useFormattedDistance() {
  const intl = useIntl();
  const formatDistance = useCallback(
    (from: Coordinates, to: Coordinates, system: MeasurementSystem) =>
      formatMetersAsDistance(calculateDistance(from, to), system, intl),
    [intl],
  );
  return {formatDistance};
}
