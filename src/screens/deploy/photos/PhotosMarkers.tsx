import {memo, useMemo} from 'react';

import {useIsNearView} from '../../../components/map/markerCamera';
import type {DeploymentSpot} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import type {PhotoCluster} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import {getPhotoMarkerLayout} from './getPhotoMarkerLayout';
import {calculatePhotoMarkerOffset, getDisplayCoordinates} from './photoMarkerOffset';
import {PhotosMarker} from './PhotosMarker';

const emptySpots: DeploymentSpot[] = [];

interface PhotosMarkersProps {
  photosClusters: readonly PhotoCluster[];
  zoomLevel: number;
  onPress: (cluster: PhotoCluster) => void;
  spots?: readonly DeploymentSpot[];
}

/** Shows photos of parked vehicles at the places where colleagues took them. */
export const PhotosMarkers = memo(function PhotosMarkers({
  photosClusters,
  zoomLevel,
  onPress,
  spots = emptySpots,
}: PhotosMarkersProps) {
  const markerLayout = getPhotoMarkerLayout(zoomLevel);
  const isShown = markerLayout !== undefined;
  const isNearView = useIsNearView();
  const places = useMemo(() => {
    if (!isShown) return [];
    const spotPlaces = spots.flatMap(({lat, lng}) => (lat != null && lng != null ? [{lat, lng}] : []));
    return photosClusters.map(cluster => ({
      cluster,
      coordinates: getDisplayCoordinates(
        calculatePhotoMarkerOffset({lat: cluster.center_lat, lng: cluster.center_lng}, spotPlaces),
      ),
    }));
  }, [photosClusters, spots, isShown]);
  if (!markerLayout) return null;
  // Only render markers in or near the visible area, because each one downloads its photos as soon as it's rendered.
  return places
    .filter(({coordinates}) => isNearView(coordinates))
    .map(({cluster, coordinates}) => (
      <PhotosMarker
        key={cluster.photos[0]?.photo_url}
        size={markerLayout.size}
        offsetBottom={markerLayout.offsetBottom}
        photosCluster={cluster}
        offsetCoordinates={coordinates}
        onPress={onPress}
      />
    ));
});
