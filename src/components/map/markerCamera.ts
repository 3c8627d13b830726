import {createContext, useCallback, useContext, useSyncExternalStore} from 'react';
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

/**
 * The camera position by which markers are chosen. It changes in steps, and only re-renders the components that use it,
 * because rendering the whole map in every frame would be slow.
 */
export class MarkerCamera {
  private readonly listeners = new Set<() => void>();

  constructor(private position: MapCameraPosition) {}

  readonly getPosition = () => this.position;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** Ignores small moves, which bring no other markers near the screen. */
  moveToIndex(next: MapCameraPosition): void {
    const hasZoomed = Math.abs(next.zoom - this.position.zoom) > ZOOM_STEP;
    if (!hasZoomed && getDistanceFromMiddle(this.position, next.center) <= MOVE_STEP) return;
    this.position = next;
    this.listeners.forEach(listener => listener());
  }
}

export const MarkerCameraContext = createContext<MarkerCamera | undefined>(undefined);

/** Returns whether a place is on the screen or near it, however the map is rotated. Call it inside a `MapView`. */
export function useIsNearView(): (place: Coordinates) => boolean {
  const markerCamera = useContext(MarkerCameraContext);
  if (!markerCamera) throw new Error('useIsNearView must be called inside a MapView');
  const camera = useSyncExternalStore(markerCamera.subscribe, markerCamera.getPosition);
  const {width, height} = useWindowDimensions();
  return useCallback(
    ({lat, lng}) => getDistanceFromMiddle(camera, [lng, lat]) < Math.hypot(width, height) / 2 + MARGIN,
    [camera, width, height],
  );
}
