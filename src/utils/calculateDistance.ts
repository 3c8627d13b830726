import getDistance from 'geolib/es/getDistance';

export interface Coordinates {
  lat: number;
  lng: number;
}

/** Returns the distance in meters, rounded to an integer. */
export const calculateDistance = (from: Coordinates, to: Coordinates): number =>
  getDistance({lat: from.lat, lng: from.lng}, {lat: to.lat, lng: to.lng});
