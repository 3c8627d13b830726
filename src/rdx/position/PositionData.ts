import type {SensorReading} from '../../platform/geolocation.types';
import {roundDegrees} from '../../utils/geo/roundDegrees';

/** The app's view of a position. */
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
  fromSensorData(reading?: SensorReading | null): PositionData | null {
    if (!reading) return null;
    const {latitude, longitude, accuracy} = reading.coords;
    return {lat: latitude ?? 0, lng: longitude ?? 0, accuracy: accuracy ?? Infinity, timestamp: reading.timestamp};
  },
  /** Within some eleven metres of each other. */
  isEqual: (a: OptionalPosition, b: OptionalPosition): boolean => Boolean(a && b && areEqualWhenRounded(a, b, 4)),
  /** Some eleven kilometres apart; a step over the border between two tenths of a degree counts as well. */
  isDistant: (a: OptionalPosition, b: OptionalPosition): boolean => Boolean(a && b && !areEqualWhenRounded(a, b, 1)),
};
