import type {Feature, FeatureCollection} from 'geojson';

import {diffMapData} from './diffMapData';

const point = (id: number | undefined, icon = 'pin', lng = 25): Feature => ({
  type: 'Feature',
  id,
  properties: {icon},
  geometry: {type: 'Point', coordinates: [lng, 54]},
});
const collect = (...features: Feature[]): FeatureCollection => ({type: 'FeatureCollection', features});
const still = [4, 5, 6, 7, 8, 9].map(id => point(id));

it('finds the points that came, changed, moved and went', () => {
  const old = collect(point(1), point(2), point(3), ...still);
  const next = collect(point(2, 'red'), point(3, 'pin', 26), point(10), ...still.map(feature => ({...feature})));
  expect(diffMapData(old, next)).toEqual({add: [point(2, 'red'), point(3, 'pin', 26), point(10)], remove: [1]});
  expect(diffMapData(old, old)).toEqual({add: [], remove: []});
});

it.each([
  ['points without an id', collect(point(undefined), ...still), collect(...still)],
  ['a new point without an id', collect(...still), collect(point(undefined), ...still)],
  ['an id that stands twice', collect(...still), collect(point(4), ...still)],
  ['a list that is mostly new', collect(...still), collect(point(1), point(2), point(3), point(4))],
  ['an empty list', collect(...still), collect()],
])('leaves %s to a full update', (_name, old, next) => {
  expect(diffMapData(old, next)).toBeUndefined();
});
