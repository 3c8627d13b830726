import getDistance from 'geolib/es/getDistance';

export interface Coordinates {
  lat: number;
  lng: number;
}

/** In whole metres. */
export const calculateDistance = (from: Coordinates, to: Coordinates): number =>
  getDistance({lat: from.lat, lng: from.lng}, {lat: to.lat, lng: to.lng});
