import {roundDegrees} from './roundDegrees';

interface PartialCoordinates {
  lat?: number | null;
  lng?: number | null;
}

/** Tells whether two places are some eleven metres apart or more. */
export function areCoordinatesDifferent(a?: PartialCoordinates | null, b?: PartialCoordinates | null): boolean {
  if (!a || !b) return Boolean(a) !== Boolean(b);
  const isMoved = (from?: number | null, to?: number | null) => roundDegrees(from ?? 0, 4) !== roundDegrees(to ?? 0, 4);
  return isMoved(a.lat, b.lat) || isMoved(a.lng, b.lng);
}
