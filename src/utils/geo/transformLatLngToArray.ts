interface PartialCoordinates {
  lat?: number | null;
  lng?: number | null;
}

const isValidCoordinate = (degrees: number | null | undefined): degrees is number =>
  Boolean(degrees) && Number.isFinite(degrees);

/** Leaves out the points that have no place; 0 stands for a missing value. */
export const transformLatLngToArray = (points?: readonly PartialCoordinates[] | null): [lng: number, lat: number][] =>
  (points ?? []).flatMap(({lat, lng}) => (isValidCoordinate(lat) && isValidCoordinate(lng) ? [[lng, lat]] : []));
