import {createContext, useCallback, useContext, useSyncExternalStore} from 'react';
import {useWindowDimensions} from 'react-native';

import type {LngLat, MapCameraPosition} from '../../platform/map/map.types';
import type {Coordinates} from '../../utils/calculateDistance';

/** Width of the whole world in pixels at zoom 0. */
const WORLD_WIDTH_PX = 512;
const MIN_CAMERA_MOVE_PX = 64;
const MIN_ZOOM_CHANGE = 0.1;
/**
 * Markers up to this many pixels off the screen count as near it, so that their photos have loaded by the time the
 * worker moves the map there.
 */
const OFFSCREEN_MARGIN_PX = 200;

function getPixelDistanceFromCenter(
  {center: [lng, lat], zoom}: MapCameraPosition,
  [placeLng, placeLat]: LngLat,
): number {
  const pixelsPerDegree = (WORLD_WIDTH_PX * 2 ** zoom) / 360;
  // The map projection stretches degrees of latitude, so they take up more pixels toward the poles.
  const stretch = 1 / Math.cos((lat * Math.PI) / 180);
  return Math.hypot(placeLng - lng, (placeLat - lat) * stretch) * pixelsPerDegree;
}

/**
 * Camera position that determines which markers are rendered. It changes in steps and re-renders only the components
 * that use it, because rendering the whole map on every frame would be slow.
 */
export class MarkerCameraStore {
  private readonly listeners = new Set<() => void>();

  constructor(private position: MapCameraPosition) {}

  readonly getPosition = () => this.position;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** Ignores small moves, because they don't change which markers are near the screen. */
  moveTo(next: MapCameraPosition): void {
    const hasZoomed = Math.abs(next.zoom - this.position.zoom) > MIN_ZOOM_CHANGE;
    if (!hasZoomed && getPixelDistanceFromCenter(this.position, next.center) <= MIN_CAMERA_MOVE_PX) return;
    this.position = next;
    this.listeners.forEach(listener => listener());
  }
}

export const MarkerCameraContext = createContext<MarkerCameraStore | undefined>(undefined);

/**
 * Returns a function that checks if a position is on the screen or near it, regardless of the map's rotation. Only
 * works inside a `MapView`.
 */
export function useIsNearView(): (place: Coordinates) => boolean {
  const markerCamera = useContext(MarkerCameraContext);
  if (!markerCamera) throw new Error('useIsNearView must be called inside a MapView');
  const camera = useSyncExternalStore(markerCamera.subscribe, markerCamera.getPosition);
  const {width, height} = useWindowDimensions();
  const distanceFromCenterToCorner = Math.hypot(width, height) / 2;
  const maxDistance = distanceFromCenterToCorner + OFFSCREEN_MARGIN_PX;
  return useCallback(
    ({lat, lng}) => getPixelDistanceFromCenter(camera, [lng, lat]) < maxDistance,
    [camera, maxDistance],
  );
}
