import computeDestinationPoint from 'geolib/es/computeDestinationPoint';

import {calculateDistance} from '../../../utils/calculateDistance';
import {getPhotoMarkerLayout} from './getPhotoMarkerLayout';
import {groupPhotosByDay} from './groupPhotosByDay';
import {calculatePhotoMarkerOffset, getDisplayCoordinates} from './photoMarkerOffset';

const spot = {lat: 54.6872, lng: 25.2797};
const DEGREES_PER_METER = 360 / 40_075_017;
const getPositionNorthOfSpot = (meters: number) => ({lat: spot.lat + meters * DEGREES_PER_METER, lng: spot.lng});

it.each<[string, number, number, 'north' | 'east' | 'nowhere']>([
  ['close to a spot is moved away from it', 9, 30, 'north'],
  ['farther away stays where it is', 12, 0, 'nowhere'],
  ['right on a spot is moved east', 0, 30, 'east'],
])('a photo %s', (_name, meters, moved, direction) => {
  const photo = getPositionNorthOfSpot(meters);
  const shown = getDisplayCoordinates(calculatePhotoMarkerOffset(photo, [spot, {lat: 0, lng: 0}]));
  expect(Math.abs(calculateDistance(photo, shown) - moved)).toBeLessThanOrEqual(1);
  expect([shown.lat > photo.lat, shown.lng > photo.lng]).toEqual([direction === 'north', direction === 'east']);
});

it.each([0, 54.6872, -89.9])('at latitude %s, a photo is moved if it is less than 10 m away from a spot', latitude => {
  const photo = {lat: latitude, lng: 25.2797};
  for (let meters = 0; meters < 15; meters += 0.25) {
    for (let bearing = 0; bearing < 360; bearing += 15) {
      const {latitude: lat, longitude: lng} = computeDestinationPoint(photo, meters, bearing);
      const isMoved = 'displayCoordinates' in calculatePhotoMarkerOffset(photo, [{lat, lng}]);
      expect(isMoved).toBe(calculateDistance(photo, {lat, lng}) < 10);
    }
  }
});

it.each([
  [11.9, undefined],
  [12, 34],
  [15, 34],
  [15.5, 56],
  [18, 56],
  [18.5, 72],
])('at zoom %s, the photo size is %s', (zoom, size) => {
  expect(getPhotoMarkerLayout(zoom)?.size).toBe(size);
});

it('numbers the photos in reading order, across all days', () => {
  const day = (date: number) => new Date(2026, 11, date, 12).getTime() / 1000;
  const stored = [20, 19, 20, 20, 20, 19].map((date, id) => ({
    id,
    created: day(date),
    photo_url: `${id}.png`,
    is_gray_out: false,
  }));
  const {rows, photos} = groupPhotosByDay(stored);
  expect(photos.map(({id}) => id)).toEqual([0, 2, 3, 4, 1, 5]);
  expect(rows.map(row => ('label' in row ? row.label : [row.firstIndex, row.photos.length]))).toEqual([
    'Sun, 20 Dec',
    [0, 3],
    [3, 1],
    'Sat, 19 Dec',
    [4, 2],
  ]);
});
