import type {GeoPosition} from './seededRandom';

export interface City {
  id: number;
  name: string;
  center: GeoPosition;
}

/** Tests and scripts place the worker in the center of this city, so don't move it. */
export const defaultCity: City = {id: 1, name: 'Velmora', center: {lat: 54.6872, lng: 25.2797}};
export const secondCity: City = {id: 2, name: 'Karsund', center: {lat: 54.8985, lng: 23.9036}};
export const cities = [defaultCity, secondCity];

export function findNearestCity({lat, lng}: GeoPosition): City {
  const getDistance = ({center}: City) => Math.hypot(center.lat - lat, center.lng - lng);
  return cities.reduce((nearest, city) => (getDistance(city) < getDistance(nearest) ? city : nearest));
}

/**
 * Returns the city whose ID is in the query. If the ID is missing or unknown, returns the city closest to the position
 * in the query.
 */
export const findCity = ({city_id, gps_lat = '0', gps_lng = '0'}: Record<string, string>): City =>
  cities.find(({id}) => String(id) === city_id) ?? findNearestCity({lat: Number(gps_lat), lng: Number(gps_lng)});
