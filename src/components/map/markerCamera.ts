import {createContext, useCallback, useContext} from 'react';
import {useWindowDimensions} from 'react-native';

import type {LngLat, MapCameraPosition} from '../../platform/map/map.types';
import type {Coordinates} from '../../utils/calculateDistance';

/** Width of the whole world in pixels at zoom 0. */
const WORLD_WIDTH = 512;
const MOVE_STEP = 64;
const ZOOM_STEP = 0.1;
/** Pixels beyond the screen's corners, so that a photo is there before the worker has moved the map to it. */
const MARGIN = 200;

/** Distance in pixels between the middle of the map and a place. */
function getDistanceFromMiddle({center: [lng, lat], zoom}: MapCameraPosition, [placeLng, placeLat]: LngLat): number {
  const pixelsPerDegree = (WORLD_WIDTH * 2 ** zoom) / 360;
  // The projection stretches degrees of latitude, the more the farther they are from the equator.
  const stretch = 1 / Math.cos((lat * Math.PI) / 180);
  return Math.hypot(placeLng - lng, (placeLat - lat) * stretch) * pixelsPerDegree;
}

/** True if the camera has moved far enough for other markers to come near the screen. */
export const hasCameraMoved = (previous: MapCameraPosition, next: MapCameraPosition) =>
  Math.abs(next.zoom - previous.zoom) > ZOOM_STEP || getDistanceFromMiddle(previous, next.center) > MOVE_STEP;

/** Camera position by which markers are chosen. It changes in steps, so that markers don't re-render in every frame. */
export const MarkerCameraContext = createContext<MapCameraPosition | undefined>(undefined);

/** Returns whether a place is on the screen or near it, however the map is rotated. Call it inside a `MapView`. */
export function useIsNearView(): (place: Coordinates) => boolean {
  const camera = useContext(MarkerCameraContext);
  const {width, height} = useWindowDimensions();
  return useCallback(
    ({lat, lng}) => !!camera && getDistanceFromMiddle(camera, [lng, lat]) < Math.hypot(width, height) / 2 + MARGIN,
    [camera, width, height],
  );
}
