import type {FeatureCollection, Point} from 'geojson';
import {useMemo} from 'react';

import type {DeploymentSpot} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import {
  getFeatureFromSpot,
  getSpotMarker,
  hasSpotLocation,
  resolveSpotsOverlapping,
  SPOT_MEDIUM_ZOOM,
} from './spotShapes';

interface Options {
  spots: readonly DeploymentSpot[];
  zoomLevel: number;
  selectedSpotId?: number;
}

export function useSpotsShape({spots, zoomLevel, selectedSpotId}: Options): FeatureCollection<Point> {
  // Nothing else about the pictures depends on the zoom, so other changes of it rebuild nothing.
  const markerZoom = zoomLevel >= SPOT_MEDIUM_ZOOM ? SPOT_MEDIUM_ZOOM : 0;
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
