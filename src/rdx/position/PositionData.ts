import type {PositionReading} from '../../platform/geolocation.types';
import {roundDegrees} from '../../utils/geo/roundDegrees';

export interface PositionData {
  lat: number;
  lng: number;
  accuracy: number;
  timestamp: number;
}

type OptionalPosition = Pick<PositionData, 'lat' | 'lng'> | null | undefined;

const areEqualWhenRounded = (a: NonNullable<OptionalPosition>, b: NonNullable<OptionalPosition>, decimals: number) =>
  roundDegrees(a.lat, decimals) === roundDegrees(b.lat, decimals) &&
  roundDegrees(a.lng, decimals) === roundDegrees(b.lng, decimals);

export const PositionData = {
  fromSensorData(reading?: PositionReading | null): PositionData | null {
    if (!reading) return null;
    const {latitude, longitude, accuracy} = reading.coords;
    return {lat: latitude ?? 0, lng: longitude ?? 0, accuracy: accuracy ?? Infinity, timestamp: reading.timestamp};
  },
  /** True if the positions are equal when rounded to 0.0001°, which is roughly 11 m. */
  isEqual: (a: OptionalPosition, b: OptionalPosition): boolean => Boolean(a && b && areEqualWhenRounded(a, b, 4)),
  /**
   * True if the positions are roughly 11 km or more apart. Compares coordinates rounded to 0.1°, so two close points on
   * either side of a rounding boundary count as distant as well.
   */
  isDistant: (a: OptionalPosition, b: OptionalPosition): boolean => Boolean(a && b && !areEqualWhenRounded(a, b, 1)),
};
