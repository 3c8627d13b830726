import {act, renderHook} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {legacy_createStore as createStore} from 'redux';

import {MapProvider} from './MapProvider';
import {useMapViewContext} from './MapViewContext';

const firstPosition = {lat: 54.6872, lng: 25.2797};
const secondPosition = {lat: 54.7, lng: 25.3};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Renders a map that follows the worker. `calls` records each camera call with its time. */
function renderMapProvider() {
  const store = createStore(() => ({}));
  const {result} = renderHook(useMapViewContext, {
    wrapper: ({children}) => (
      <Provider store={store}>
        <MapProvider>{children}</MapProvider>
      </Provider>
    ),
  });
  const start = Date.now();
  const calls: unknown[][] = [];
  const recordCall =
    (name: string) =>
    (...args: unknown[]) => {
      calls.push([Date.now() - start, name, result.current.shouldFollowUserLocation ? 'following' : 'free', ...args]);
    };
  result.current.camera.current = {
    flyTo: recordCall('flyTo'),
    fitBounds: recordCall('fitBounds'),
    resetHeading: recordCall('resetHeading'),
  };
  act(() => result.current.setShouldFollowUserLocation(true));
  const wait = (duration: number) => act(() => jest.advanceTimersByTime(duration));
  return {map: () => result.current, calls, wait};
}

it('moves only once, to the second position, after two calls in quick succession', () => {
  const {map, calls, wait} = renderMapProvider();
  map().moveToPositionWithZoom(firstPosition, 12);
  wait(100);
  map().moveToPositionWithZoom(secondPosition, 16);
  wait(299);
  expect(calls).toEqual([]);
  expect(map().shouldFollowUserLocation).toBe(true);
  wait(1);
  expect(calls).toEqual([[400, 'flyTo', expect.anything(), {center: [25.3, 54.7], zoom: 16, duration: 500}]]);
  expect(map()).toMatchObject({shouldFollowUserLocation: false, followUserMode: undefined});
});

it.each([
  ['a radius', () => [firstPosition] as const, 'fitMapIntoPositionRadius', {padding: 0, duration: 500}],
  [
    'two corners',
    () => [secondPosition, firstPosition, [100, 100, 400, 100]] as const,
    'fitMapIntoBounds',
    {padding: [100, 100, 400, 100], duration: 500},
  ],
] as const)('stops following the worker before fitting the map to %s', (_name, args, operation, options) => {
  const {map, calls, wait} = renderMapProvider();
  act(() => (map()[operation] as (...all: unknown[]) => void)(...args()));
  expect(map().shouldFollowUserLocation).toBe(false);
  expect(calls).toEqual([]);
  wait(1);
  expect(calls).toEqual([[expect.any(Number), 'fitBounds', 'free', expect.any(Array), expect.any(Array), options]]);
});

it('keeps following the worker if there is no position to fit', () => {
  const {map, calls, wait} = renderMapProvider();
  act(() => map().fitMapIntoPositionRadius(null));
  wait(1);
  expect(calls).toEqual([]);
  expect(map().shouldFollowUserLocation).toBe(true);
});

it('continues to follow the worker after resetting the heading', () => {
  const {map, calls, wait} = renderMapProvider();
  act(() => map().resetHeading());
  expect(map().shouldFollowUserLocation).toBe(false);
  wait(1);
  expect(calls).toEqual([[expect.any(Number), 'resetHeading', 'free']]);
  expect(map()).toMatchObject({shouldFollowUserLocation: true, followUserMode: 'default'});
});
