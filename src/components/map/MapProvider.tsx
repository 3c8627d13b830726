import {type ReactNode, useCallback, useMemo, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';

import {appConfig} from '../../app/config/appConfig';
import {FollowUserMode, type MapCameraHandle, type MapPadding, type MapViewHandle} from '../../platform/map/map.types';
import {setMapTypeAction} from '../../rdx/map/actions';
import type {MapType} from '../../rdx/map/MapType';
import type {Coordinates} from '../../utils/calculateDistance';
import {getFeatureBounds} from '../../utils/geo/getFeatureBounds';
import {useDebouncedCallback} from '../../utils/hooks/useDebouncedCallback';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {MapViewContext} from './MapViewContext';

const CAMERA_MOVE_DEBOUNCE_MS = 300;
const CAMERA_ANIMATION_MS = 500;

/**
 * Defers a camera move until the map has stopped following the worker. Otherwise, the map would jump back to the
 * worker's position.
 */
const runAfterFollowingStops = (move: () => void) => void setTimeout(move);

/** Lets all components on a screen control the camera of the screen's map. */
export function MapProvider({children}: {children: ReactNode}) {
  const dispatch = useDispatch();
  const map = useRef<MapViewHandle>(null);
  const camera = useRef<MapCameraHandle>(null);
  const [zoomLevel, setZoomLevel] = useState<number>(appConfig.defaultZoom);
  const [shouldFollowUserLocation, setShouldFollowUserLocation] = useState(false);
  const [followUserMode, setFollowUserMode] = useState<FollowUserMode | undefined>(FollowUserMode.Default);
  const following = useLatestRef({shouldFollowUserLocation, followUserMode});

  const stopFollowing = useCallback(() => {
    setShouldFollowUserLocation(false);
    setFollowUserMode(undefined);
  }, []);

  const moveToPositionWithZoom = useDebouncedCallback(({lat, lng}: Coordinates, zoom: number) => {
    stopFollowing();
    camera.current?.flyTo({center: [lng, lat], zoom, duration: CAMERA_ANIMATION_MS});
  }, CAMERA_MOVE_DEBOUNCE_MS);

  const fitMapIntoPositionRadius = useCallback(
    (position: Coordinates | null | undefined, radius = 500) => {
      const bounds = getFeatureBounds(position, {radius});
      if (!bounds) return;
      stopFollowing();
      runAfterFollowingStops(() => camera.current?.fitBounds(...bounds, {padding: 0, duration: CAMERA_ANIMATION_MS}));
    },
    [stopFollowing],
  );

  const fitMapIntoBounds = useCallback(
    (northEast: Coordinates, southWest: Coordinates, padding: MapPadding) => {
      stopFollowing();
      runAfterFollowingStops(() =>
        camera.current?.fitBounds([southWest.lng, southWest.lat], [northEast.lng, northEast.lat], {
          padding,
          duration: CAMERA_ANIMATION_MS,
        }),
      );
    },
    [stopFollowing],
  );

  const resetHeading = useCallback(() => {
    const before = following.current;
    stopFollowing();
    runAfterFollowingStops(() => {
      camera.current?.resetHeading();
      setShouldFollowUserLocation(before.shouldFollowUserLocation);
      setFollowUserMode(before.followUserMode);
    });
  }, [following, stopFollowing]);

  const setMapStyleType = useCallback((mapType: MapType) => void dispatch(setMapTypeAction(mapType)), [dispatch]);

  const value = useMemo(
    () => ({
      zoomLevel,
      setZoomLevel,
      map,
      camera,
      shouldFollowUserLocation,
      setShouldFollowUserLocation,
      followUserMode,
      setFollowUserMode,
      moveToPositionWithZoom,
      resetHeading,
      fitMapIntoPositionRadius,
      fitMapIntoBounds,
      setMapStyleType,
    }),
    [
      zoomLevel,
      shouldFollowUserLocation,
      followUserMode,
      moveToPositionWithZoom,
      resetHeading,
      fitMapIntoPositionRadius,
      fitMapIntoBounds,
      setMapStyleType,
    ],
  );
  return <MapViewContext value={value}>{children}</MapViewContext>;
}
