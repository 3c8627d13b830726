import {decode} from '@mapbox/polyline';

import type {CityArea} from '../src/gen/didodoVazaz/records/CityArea';
import type {GeoPosition} from './seededRandom';

/**
 * Returns a function that checks if a position is inside the area. To check several positions, reuse this function,
 * because decoding the area's polygons is slow.
 */
export function createIsInsideArea({polygon}: Pick<CityArea, 'polygon'>): (place: GeoPosition) => boolean {
  const edges = polygon
    .flatMap(({locations, holes = []}) => [locations, ...holes])
    .flatMap(ring => decode(ring).map((point, index, points) => [point, points.at(index - 1)!] as const));
  // Ray casting: a point is inside if a ray to the east crosses an odd number of edges, including those of holes.
  return ({lat, lng}) =>
    edges.filter(
      ([[lat1, lng1], [lat2, lng2]]) =>
        lat1 > lat !== lat2 > lat && lng < lng1 + ((lat - lat1) / (lat2 - lat1)) * (lng2 - lng1),
    ).length %
      2 ===
    1;
}
