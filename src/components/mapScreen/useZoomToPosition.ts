import {useCallback} from 'react';

import type {Coordinates} from '../../utils/calculateDistance';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useMapViewContext} from '../map/MapViewContext';
import {SELECTED_MARKER_MIN_ZOOM_LEVEL} from '../map/vehicles/zoomLevels';

/** Returns a function that moves the map to a position, zoomed in enough to make out a single vehicle. */
export function useZoomToPosition() {
  const {zoomLevel, moveToPositionWithZoom} = useMapViewContext();
  const latestZoom = useLatestRef(zoomLevel);
  return useCallback(
    (place: Coordinates) => moveToPositionWithZoom(place, Math.max(latestZoom.current, SELECTED_MARKER_MIN_ZOOM_LEVEL)),
    [latestZoom, moveToPositionWithZoom],
  );
}
