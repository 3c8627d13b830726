import {memo} from 'react';

import type {LngLat} from '../../../platform/map/map.types';
import {type ClusterArea, ClusterAreaItem} from './ClusterAreaItem';

interface ClusterMarkerProps {
  clusterAreaList: readonly ClusterArea[];
  onClusterPress?(center: LngLat, count: number): void;
}

/** Shows one marker per area, with the number of vehicles or spots in that area. The backend does the grouping. */
export const ClusterMarker = memo(function ClusterMarker({clusterAreaList, onClusterPress}: ClusterMarkerProps) {
  return clusterAreaList
    .filter(({count}) => count > 0)
    .map(area => <ClusterAreaItem key={area.area_id} clusterArea={area} onClusterPress={onClusterPress} />);
});
