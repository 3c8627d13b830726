import {useMemo} from 'react';
import {useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {ClusterMarker} from '../../components/map/vehicles/ClusterMarker';
import {SelectedVehicleMarker} from '../../components/map/vehicles/SelectedVehicleMarker';
import {VehicleMarker} from '../../components/map/vehicles/VehicleMarker';
import {clusterMaxZoomLevel} from '../../components/map/vehicles/zoomLevels';
import {useVehicleMarkerPresses} from '../../components/mapScreen/useVehicleMarkerPresses';
import {selectIsClusterizationEnabled} from '../../rdx/charger/selectors';
import type {VehicleCluster} from '../../rdx/collection/collectableVehiclesReducer';
import {
  selectClustersList,
  selectCollectableVehiclesList,
  selectNonClusteredCollectableVehiclesList,
  selectSelectedCollectableVehicle,
} from '../../rdx/collection/selectors';

const noClusters: VehicleCluster[] = [];

export function CollectionVehicles() {
  const zoomLevel = Math.floor(useMapViewContext().zoomLevel);
  const presses = useVehicleMarkerPresses();
  const isClusterizationEnabled = useSelector(selectIsClusterizationEnabled);
  const clusters = useSelector(selectClustersList) ?? noClusters;
  const hasClusterAreas = isClusterizationEnabled && clusters.length > 0 && zoomLevel <= clusterMaxZoomLevel;
  const vehicles = useSelector(
    hasClusterAreas ? selectNonClusteredCollectableVehiclesList : selectCollectableVehiclesList,
  );
  const selectedVehicle = useSelector(selectSelectedCollectableVehicle);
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
        {...presses}
      />
      {hasClusterAreas && <ClusterMarker clusterAreaList={clusterAreas} onClusterPress={presses.onClusterPress} />}
      <SelectedVehicleMarker selectedVehicle={selectedVehicle} zoomLevel={zoomLevel} />
    </>
  );
}
