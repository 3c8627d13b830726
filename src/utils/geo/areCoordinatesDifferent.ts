import {roundDegrees} from './roundDegrees';

interface PartialCoordinates {
  lat?: number | null;
  lng?: number | null;
}

/**
 * True if the positions are at least roughly 11 m apart. Compares coordinates rounded to four decimals, so two close
 * points on either side of a rounding boundary count as different as well.
 */
export function areCoordinatesDifferent(a?: PartialCoordinates | null, b?: PartialCoordinates | null): boolean {
  if (!a || !b) return Boolean(a) !== Boolean(b);
  const isMoved = (from?: number | null, to?: number | null) => roundDegrees(from ?? 0, 4) !== roundDegrees(to ?? 0, 4);
  return isMoved(a.lat, b.lat) || isMoved(a.lng, b.lng);
}
