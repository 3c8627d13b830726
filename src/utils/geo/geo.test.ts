import {areCoordinatesDifferent} from './areCoordinatesDifferent';
import {getFeatureBounds} from './getFeatureBounds';
import {transformLatLngToArray} from './transformLatLngToArray';

it('returns the corners of a box around a position', () => {
  const [southWest, northEast] = getFeatureBounds({lat: 60, lng: 25})!;
  expect(northEast[1] - 60).toBeCloseTo(0.0044916, 7);
  expect(northEast[0] - 25).toBeCloseTo(0.0089832, 7);
  expect(southWest[0] + northEast[0]).toBeCloseTo(50, 9);
  expect(getFeatureBounds({lat: 60, lng: 25}, {radius: 1000})![1][1] - 60).toBeCloseTo(0.0089832, 7);
  expect(getFeatureBounds(null)).toBeNull();
});

it('omits points without valid coordinates', () => {
  const points = [{lat: 54, lng: 25}, {lat: 0, lng: 25}, {lat: 54}, {lat: 54, lng: Infinity}, {lat: 55, lng: 26}];
  expect(transformLatLngToArray(points)).toEqual([
    [25, 54],
    [26, 55],
  ]);
  expect(transformLatLngToArray(undefined)).toEqual([]);
});

it.each([
  [{lat: 54.68721, lng: 25.27971}, {lat: 54.68724, lng: 25.27969}, false],
  [{lat: 54.6872, lng: 25.2797}, {lat: 54.6873, lng: 25.2797}, true],
  [{lat: 54.6872, lng: 25.2797}, undefined, true],
  [null, undefined, false],
  [{lat: 54.6872}, {lat: 54.6872, lng: 0}, false],
])('compares %j with %j', (a, b, isDifferent) => {
  expect(areCoordinatesDifferent(a, b)).toBe(isDifferent);
});
