import {encode} from '@mapbox/polyline';

import {RentalCityAreaType} from '../../../gen/didodoVazaz/enums/RentalCityAreaType';
import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';
import {getCityAreaIconsGeometry} from './getCityAreaIconsGeometry';
import {getCityAreaIndexIconsGeometry} from './getCityAreaIndexIconsGeometry';
import {getCityAreasGeometry} from './getCityAreasGeometry';

const encodedOpenRing = encode([
  [54, 25],
  [54, 26],
  [55, 26],
]);
const encodedClosedRing = encode([
  [54, 25],
  [54, 26],
  [55, 26],
  [54, 25],
]);
const ring = [
  [25, 54],
  [26, 54],
  [26, 55],
  [25, 54],
];

const {ALLOWED, NO_PARKING} = RentalCityAreaType;
const area = (id: number, type: RentalCityAreaType, rest: Partial<CityArea> = {}): CityArea => ({
  id,
  type,
  name: '',
  display_style: {fill_color: '#FF000080', border_color: '#00ff00ff', border_width: 2, icon_color: '#11223344'},
  polygon: [{locations: encodedOpenRing}],
  ...rest,
});

it('groups polygons by type, closes their rings, and separates color and opacity', () => {
  const [allowed, noParking] = getCityAreasGeometry([
    area(1, ALLOWED, {
      polygon: [{locations: encodedOpenRing, holes: [encodedClosedRing]}, {locations: encodedClosedRing}],
    }),
    area(2, NO_PARKING),
    area(3, ALLOWED),
    area(4, NO_PARKING, {polygon: []}),
  ]);
  expect(allowed!.features.map(({properties}) => properties?.id)).toEqual([1, 1, 3]);
  expect(noParking!.features.map(({properties}) => properties?.id)).toEqual([2]);
  expect(allowed!.features.map(({geometry}) => geometry.coordinates)).toEqual([[ring, ring], [ring], [ring]]);
  expect(allowed!.features[0]!.properties).toMatchObject({
    fillColor: '#FF0000',
    fillOpacity: 128 / 255,
    borderColor: '#00ff00',
    borderOpacity: 1,
    borderWidth: 2,
  });
});

it('creates icons and numbers only for areas that have them', () => {
  const icon = {lat: 54, lng: 25};
  const areas = [
    area(1, ALLOWED, {icon: {...icon, image_url: 'x'}, index: 0}),
    area(2, NO_PARKING, {icon, index: 7}),
    area(3, ALLOWED, {index: 8}),
    area(4, ALLOWED, {icon: {...icon, image_url: ''}, index: 'B2'}),
  ];
  expect(getCityAreaIconsGeometry(areas).features.map(({properties}) => properties?.icon)).toEqual([
    'city-areas-icon-allowed',
  ]);
  expect(getCityAreaIndexIconsGeometry(areas).features.map(({properties}) => properties)).toEqual([
    {index: 7, fillColor: '#11223344', cityAreaType: 'no_parking'},
    {index: 'B2', fillColor: '#11223344', cityAreaType: 'allowed'},
  ]);
});
