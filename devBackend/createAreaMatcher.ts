import {decode} from '@mapbox/polyline';

import type {CityArea} from '../src/gen/didodoVazaz/records/CityArea';
import type {Position} from './seededRandom';

/** A test whether a place lies in the area; the polygons are decoded once for all places. */
export function createAreaMatcher({polygon}: Pick<CityArea, 'polygon'>): (place: Position) => boolean {
  const edges = polygon
    .flatMap(({locations, holes = []}) => [locations, ...holes])
    .flatMap(ring => decode(ring).map((point, index, points) => [point, points.at(index - 1)!] as const));
  // A ray to the east leaves the area once more than it enters it; the edges of holes count like all others.
  return ({lat, lng}) =>
    edges.filter(
      ([[lat1, lng1], [lat2, lng2]]) =>
        lat1 > lat !== lat2 > lat && lng < lng1 + ((lat - lat1) / (lat2 - lat1)) * (lng2 - lng1),
    ).length %
      2 ===
    1;
}
