import {createContext, type RefObject, useContext} from 'react';

import {appConfig} from '../../app/config/appConfig';
import type {FollowUserMode, MapCameraHandle, MapPadding, MapViewHandle} from '../../platform/map/map.types';
import type {MapType} from '../../rdx/map/MapType';
import type {Coordinates} from '../../utils/calculateDistance';

export interface MapViewContextValue {
  /** Debounced: updates shortly after the map has stopped zooming. */
  zoomLevel: number;
  setZoomLevel(zoomLevel: number): void;
  /** `map` and `camera` are null until the map has rendered. */
  map: RefObject<MapViewHandle | null>;
  camera: RefObject<MapCameraHandle | null>;
  shouldFollowUserLocation: boolean;
  setShouldFollowUserLocation(shouldFollow: boolean): void;
  followUserMode?: FollowUserMode;
  setFollowUserMode(mode: FollowUserMode | undefined): void;
  moveToPositionWithZoom(position: Coordinates, zoom: number): void;
  /** Rotates the map so that north is at the top, and resets its tilt. */
  resetHeading(): void;
  /** Shows the area within `radius` meters of a position. */
  fitMapIntoPositionRadius(position: Coordinates | null | undefined, radius?: number): void;
  fitMapIntoBounds(northEast: Coordinates, southWest: Coordinates, padding: MapPadding): void;
  setMapStyleType(mapType: MapType): void;
}

const doNothing = () => undefined;

export const MapViewContext = createContext<MapViewContextValue>({
  zoomLevel: appConfig.minimalZoomLevel,
  setZoomLevel: doNothing,
  map: {current: null},
  camera: {current: null},
  shouldFollowUserLocation: true,
  setShouldFollowUserLocation: doNothing,
  setFollowUserMode: doNothing,
  moveToPositionWithZoom: doNothing,
  resetHeading: doNothing,
  fitMapIntoPositionRadius: doNothing,
  fitMapIntoBounds: doNothing,
  setMapStyleType: doNothing,
});

export const useMapViewContext = () => useContext(MapViewContext);
