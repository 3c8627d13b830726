import {getChargerLocationsGeometry} from './getChargerLocationsGeometry';

it.each([
  [15, true, {iconName: 'charger_location_small', opacity: 1, textOpacity: 0}],
  [15.01, true, {iconName: 'charger_location', opacity: 1, textOpacity: 1}],
  [15.01, false, {iconName: 'charger_location', opacity: 0.5, textOpacity: 0.5}],
  [15, false, {iconName: 'charger_location_small', opacity: 0.5, textOpacity: 0}],
])('creates the pin of a colleague at zoom %d, online: %s', (zoomLevel, is_online, properties) => {
  const location = {charger_id: 7, first_name: {short: 'Ana'}, last_name: {short: 'K.'}, is_online, lat: 54, lng: 25};
  expect(getChargerLocationsGeometry({locations: [location], zoomLevel}).features).toEqual([
    {
      type: 'Feature',
      id: 7,
      geometry: {type: 'Point', coordinates: [25, 54]},
      properties: {id: 7, sortKey: 7, label: 'Ana\nK.', ...properties},
    },
  ]);
});

it('leaves out a missing name', () => {
  const location = {charger_id: 7, first_name: {short: 'Ana'}, last_name: null, is_online: true, lat: 54, lng: 25};
  const {features} = getChargerLocationsGeometry({locations: [location], zoomLevel: 16});
  expect(features[0]!.properties!.label).toBe('Ana\n');
});
