import type {Feature} from 'geojson';

import {stringifyMapData} from './stringifyMapData';

it('converts 8-digit hex colors to rgba()', () => {
  const feature = {type: 'Feature', geometry: {type: 'Point', coordinates: [25, 54]}} satisfies Partial<Feature>;
  const write = (fillColor: string) =>
    JSON.parse(stringifyMapData({type: 'FeatureCollection', features: [{...feature, properties: {fillColor}}]}));
  expect(write('#FF800080').features[0].properties.fillColor).toBe('rgba(255,128,0,0.502)');
  expect(write('#ff8000').features[0].properties.fillColor).toBe('#ff8000');
  expect(write('#not-hexa').features[0].properties.fillColor).toBe('#not-hexa');
});
