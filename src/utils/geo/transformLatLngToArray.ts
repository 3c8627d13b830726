interface PartialCoordinates {
  lat?: number | null;
  lng?: number | null;
}

const isValidCoordinate = (degrees: number | null | undefined): degrees is number =>
  Boolean(degrees) && Number.isFinite(degrees);

/** Omits points without valid coordinates. A coordinate of 0 counts as missing. */
export const transformLatLngToArray = (points?: readonly PartialCoordinates[] | null): [lng: number, lat: number][] =>
  (points ?? []).flatMap(({lat, lng}) => (isValidCoordinate(lat) && isValidCoordinate(lng) ? [[lng, lat]] : []));
