interface Point {
  lat?: number | null;
  lng?: number | null;
}

const isUsable = (degrees: number | null | undefined): degrees is number =>
  Boolean(degrees) && Number.isFinite(degrees);

/** Leaves out the points that have no place; 0 stands for a missing value. */
export const transformLatLngToArray = (points?: readonly Point[] | null): [lng: number, lat: number][] =>
  (points ?? []).flatMap(({lat, lng}) => (isUsable(lat) && isUsable(lng) ? [[lng, lat]] : []));
