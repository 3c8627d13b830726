import {useMemo} from 'react';
import {useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {ClusterMarker} from '../../components/map/vehicles/ClusterMarker';
import {SelectedVehicleMarker} from '../../components/map/vehicles/SelectedVehicleMarker';
import {VehicleMarker} from '../../components/map/vehicles/VehicleMarker';
import {clusterMaxZoomLevel} from '../../components/map/vehicles/zoomLevels';
import {useVehicleMarkerPressHandlers} from '../../components/mapScreen/useVehicleMarkerPressHandlers';
import {VehicleTaskPriority} from '../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {selectIsClusterizationEnabled} from '../../rdx/charger/selectors';
import type {VehicleCluster} from '../../rdx/collection/collectableVehiclesReducer';
import {
  selectClustersList,
  selectCollectableVehiclesList,
  selectLostVehiclesByBeacons,
  selectNonClusteredCollectableVehiclesList,
  selectSelectedCollectableVehicle,
  selectSelectedLostVehicleBeaconDetails,
} from '../../rdx/collection/selectors';
import type {RootState} from '../../rdx/rootState';

const emptyClusterList: VehicleCluster[] = [];

export function CollectionVehicles() {
  const zoomLevel = Math.floor(useMapViewContext().zoomLevel);
  const pressHandlers = useVehicleMarkerPressHandlers();
  const isClusterizationEnabled = useSelector(selectIsClusterizationEnabled);
  const clusters = useSelector(selectClustersList) ?? emptyClusterList;
  const hasClusterAreas = isClusterizationEnabled && clusters.length > 0 && zoomLevel <= clusterMaxZoomLevel;
  const listed = useSelector(
    hasClusterAreas ? selectNonClusteredCollectableVehiclesList : selectCollectableVehiclesList,
  );
  const lostVehicles = useSelector(selectLostVehiclesByBeacons);
  const vehicles = useMemo(() => {
    if (!lostVehicles.length) return listed;
    const lostIds = new Set(lostVehicles.map(({vehicle_id: id}) => id));
    return listed.filter(({vehicle_id: id}) => !lostIds.has(id));
  }, [listed, lostVehicles]);
  const selectedVehicle = useSelector(selectSelectedCollectableVehicle);
  const isSelectedNear = useSelector((state: RootState) => Boolean(selectSelectedLostVehicleBeaconDetails(state)));
  const clusterAreas = useMemo(
    () => clusters.map(({vehicle_count: count, name = '', ...area}) => ({...area, name, count})),
    [clusters],
  );
  return (
    <>
      <VehicleMarker
        vehicles={vehicles}
        selectedVehicleId={selectedVehicle?.vehicle_id}
        zoomLevel={zoomLevel}
        {...pressHandlers}
      />
      {hasClusterAreas && (
        <ClusterMarker clusterAreaList={clusterAreas} onClusterPress={pressHandlers.onClusterPress} />
      )}
      <SelectedVehicleMarker
        selectedVehicle={selectedVehicle}
        zoomLevel={zoomLevel}
        priority={isSelectedNear ? VehicleTaskPriority.CRITICAL : undefined}
      />
    </>
  );
}
