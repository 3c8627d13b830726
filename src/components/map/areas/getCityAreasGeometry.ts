import {decode} from '@mapbox/polyline';
import type {Feature, FeatureCollection, Polygon} from 'geojson';
import groupBy from 'lodash/groupBy';

import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';

const splitColorAndOpacity = (color: string) => ({
  color: color.slice(0, 7),
  opacity: parseInt(color.slice(-2), 16) / 255,
});

function decodePolygonRing(text: string): [lng: number, lat: number][] {
  const ring = decode(text).map(([lat, lng]): [number, number] => [lng, lat]);
  const [first, last] = [ring[0], ring.at(-1)];
  if (first && last && (first[0] !== last[0] || first[1] !== last[1])) ring.push(first);
  return ring;
}

function getAreaPolygons({id, type, polygon, display_style: style}: CityArea): Feature<Polygon>[] {
  const fill = splitColorAndOpacity(style.fill_color);
  const border = splitColorAndOpacity(style.border_color);
  const properties = {
    id,
    cityAreaType: type,
    fillColor: fill.color,
    fillOpacity: fill.opacity,
    borderColor: border.color,
    borderOpacity: border.opacity,
    borderWidth: style.border_width,
  };
  return polygon.map(({locations, holes = []}) => ({
    type: 'Feature',
    properties,
    geometry: {type: 'Polygon', coordinates: [locations, ...holes].map(decodePolygonRing)},
  }));
}

/** Returns one feature collection per area type, in the order in which the types first occur. */
export function getCityAreasGeometry(areas: readonly CityArea[]): FeatureCollection<Polygon>[] {
  return Object.values(groupBy(areas, 'type')).map(areasOfType => ({
    type: 'FeatureCollection',
    features: areasOfType.flatMap(getAreaPolygons),
  }));
}
