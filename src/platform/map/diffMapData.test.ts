import type {Feature, FeatureCollection} from 'geojson';

import {diffMapData} from './diffMapData';

const createPointFeature = (id: number | undefined, icon = 'pin', lng = 25): Feature => ({
  type: 'Feature',
  id,
  properties: {icon},
  geometry: {type: 'Point', coordinates: [lng, 54]},
});
const collect = (...features: Feature[]): FeatureCollection => ({type: 'FeatureCollection', features});
const unchangedPoints = [4, 5, 6, 7, 8, 9].map(id => createPointFeature(id));

it('finds added, changed, moved and removed points', () => {
  const old = collect(createPointFeature(1), createPointFeature(2), createPointFeature(3), ...unchangedPoints);
  const next = collect(
    createPointFeature(2, 'red'),
    createPointFeature(3, 'pin', 26),
    createPointFeature(10),
    ...unchangedPoints.map(feature => ({...feature})),
  );
  expect(diffMapData(old, next)).toEqual({
    add: [createPointFeature(2, 'red'), createPointFeature(3, 'pin', 26), createPointFeature(10)],
    remove: [1],
  });
  expect(diffMapData(old, old)).toEqual({add: [], remove: []});
});

it.each([
  ['points without an ID', collect(createPointFeature(undefined), ...unchangedPoints), collect(...unchangedPoints)],
  [
    'a new point without an ID',
    collect(...unchangedPoints),
    collect(createPointFeature(undefined), ...unchangedPoints),
  ],
  ['a duplicate ID', collect(...unchangedPoints), collect(createPointFeature(4), ...unchangedPoints)],
  [
    'a list of mostly new points',
    collect(...unchangedPoints),
    collect(createPointFeature(1), createPointFeature(2), createPointFeature(3), createPointFeature(4)),
  ],
  ['an empty list', collect(...unchangedPoints), collect()],
])('requires a full update for %s', (_name, old, next) => {
  expect(diffMapData(old, next)).toBeUndefined();
});
