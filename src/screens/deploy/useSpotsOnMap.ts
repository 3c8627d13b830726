import groupBy from 'lodash/groupBy';
import sumBy from 'lodash/sumBy';
import {useMemo} from 'react';
import {useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {spotMarkerClusterMaxZoomLevel} from '../../components/map/spots/SpotMarker';
import type {ClusterArea} from '../../components/map/vehicles/ClusterAreaItem';
import type {DeploymentSpot, SpotCluster} from '../../gen/didodoVazaz/records/DeploymentSpot';
import {selectNonClusteredSpotIds, selectSpotClusters, selectSpots} from '../../rdx/deploy/spots/selectors';

/** Adds a count to each cluster: the total number of vehicles that should be deployed at its spots. */
function getClustersWithVehicleCounts(
  clusters: readonly SpotCluster[],
  spots: readonly DeploymentSpot[],
): ClusterArea[] {
  // A spot in several clusters only counts for the last one.
  const areaIdBySpotId = new Map(clusters.flatMap(({area_id, spot_ids}) => spot_ids.map(id => [id, area_id] as const)));
  const spotsByAreaId = groupBy(spots, ({id}) => areaIdBySpotId.get(id));
  return clusters.map(cluster => ({
    ...cluster,
    count: sumBy(spotsByAreaId[cluster.area_id], ({vehicles_to_deploy}) => vehicles_to_deploy ?? 0),
  }));
}

/** Returns the spots and clusters to show. When the map is zoomed out, the server's clusters replace most spots. */
export function useSpotsOnMap() {
  const {zoomLevel} = useMapViewContext();
  const allSpots = useSelector(selectSpots);
  const clusters = useSelector(selectSpotClusters);
  const nonClusteredIds = useSelector(selectNonClusteredSpotIds);
  const hasServerClusters = clusters.length > 0 && Math.floor(zoomLevel) <= spotMarkerClusterMaxZoomLevel;
  const clusterAreas = useMemo(() => getClustersWithVehicleCounts(clusters, allSpots), [clusters, allSpots]);
  const spots = useMemo(() => {
    if (!hasServerClusters) return allSpots;
    const ids = new Set(nonClusteredIds);
    return allSpots.filter(({id}) => ids.has(id));
  }, [allSpots, nonClusteredIds, hasServerClusters]);
  return {zoomLevel, hasServerClusters, clusterAreas, spots};
}
