import type {DevState} from './devState';
import type {City} from './features/cities';

/**
 * Returns the city whose ID is in the query. If the ID is missing or unknown, returns the city closest to the position
 * in the query.
 */
export function findCity({cities}: Pick<DevState, 'cities'>, query: Record<string, string>): City {
  const named = cities[query.city_id ?? ''];
  if (named) return named;
  const distance = ({centre}: City) =>
    Math.hypot(centre.lat - Number(query.gps_lat ?? 0), centre.lng - Number(query.gps_lng ?? 0));
  return Object.values(cities).reduce((nearest, city) => (distance(city) < distance(nearest) ? city : nearest));
}
