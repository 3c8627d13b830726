import {createContext, type RefObject, useContext} from 'react';

import {appConfig} from '../../app/config/appConfig';
import type {FollowUserMode, MapCameraHandle, MapPadding, MapViewHandle} from '../../platform/map/map.types';
import type {MapType} from '../../rdx/map/MapType';
import type {Coordinates} from '../../utils/calculateDistance';

export interface MapViewContextValue {
  /** As the map last reported it, settled for a moment. */
  zoomLevel: number;
  setZoomLevel(zoomLevel: number): void;
  /** Empty until the map is on screen, as is its camera. */
  map: RefObject<MapViewHandle | null>;
  camera: RefObject<MapCameraHandle | null>;
  shouldFollowUserLocation: boolean;
  setShouldFollowUserLocation(shouldFollow: boolean): void;
  followUserMode?: FollowUserMode;
  setFollowUserMode(mode: FollowUserMode | undefined): void;
  moveToPositionWithZoom(position: Coordinates, zoom: number): void;
  /** Turns the map north up and flat. */
  resetHeading(): void;
  /** Shows so many metres to each side of a position. */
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
