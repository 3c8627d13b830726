import type {FeatureCollection, Point} from 'geojson';
import {useMemo} from 'react';

import type {DeploymentSpot} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import {
  getFeatureFromSpot,
  getSpotMarker,
  hasSpotLocation,
  MEDIUM_SPOT_ICON_MIN_ZOOM,
  resolveSpotsOverlapping,
} from './spotShapes';

interface SpotsShapeOptions {
  spots: readonly DeploymentSpot[];
  zoomLevel: number;
  selectedSpotId?: number;
}

export function useSpotsShape({spots, zoomLevel, selectedSpotId}: SpotsShapeOptions): FeatureCollection<Point> {
  // The icons only depend on whether the zoom level is above or below this minimum, so don't rebuild the data for other
  // zoom changes.
  const markerZoom = zoomLevel >= MEDIUM_SPOT_ICON_MIN_ZOOM ? MEDIUM_SPOT_ICON_MIN_ZOOM : 0;
  return useMemo(
    () => ({
      type: 'FeatureCollection',
      features: resolveSpotsOverlapping(spots.filter(hasSpotLocation)).map((spot, index) => {
        const icon = getSpotMarker({spot, isSelected: spot.id === selectedSpotId, zoomLevel: markerZoom});
        return getFeatureFromSpot(spot, icon, index);
      }),
    }),
    [spots, markerZoom, selectedSpotId],
  );
}
