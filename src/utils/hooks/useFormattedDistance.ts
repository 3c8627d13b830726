import {useCallback} from 'react';
import {type IntlShape, useIntl} from 'react-intl';

import {calculateDistance, type Coordinates} from '../calculateDistance';
import {MeasurementSystem} from '../MeasurementSystem';

const milesPerMetre = 0.000621371;
const feetPerMetre = 3.28084;

/** `toFixed` rounds the stored value exactly; multiplying first would turn 1450 m into 1.5 km. */
const withOneDecimalBelowTen = (value: number) => (value >= 10 ? String(Math.round(value)) : value.toFixed(1));

function getAmountAndUnit(metres: number, system: MeasurementSystem): [amount: string, unitId: string] {
  if (system === MeasurementSystem.Imperial) {
    const miles = metres * milesPerMetre;
    return miles < 0.1
      ? [String(Math.round(metres * feetPerMetre)), $tk.global.footAbbrev]
      : [withOneDecimalBelowTen(miles), $tk.global.mileAbbrev];
  }
  return metres < 1000
    ? [String(metres), $tk.global.metreAbbrev]
    : [withOneDecimalBelowTen(metres / 1000), $tk.global.kilometreAbbrev];
}

export function formatMetres(metres: number, system: MeasurementSystem, intl: IntlShape): string {
  const [amount, unitId] = getAmountAndUnit(metres, system);
  return `${amount} ${intl.formatMessage({id: unitId})}`;
}

export function useFormattedDistance() {
  const intl = useIntl();
  const formatDistance = useCallback(
    (from: Coordinates, to: Coordinates, system: MeasurementSystem) =>
      formatMetres(calculateDistance(from, to), system, intl),
    [intl],
  );
  return {formatDistance};
}
