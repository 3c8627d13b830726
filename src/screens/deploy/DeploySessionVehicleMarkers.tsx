import {useCallback} from 'react';
import {useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {SelectedVehicleMarker} from '../../components/map/vehicles/SelectedVehicleMarker';
import {VehicleMarker} from '../../components/map/vehicles/VehicleMarker';
import {useVehicleMarkerPressHandlers} from '../../components/mapScreen/useVehicleMarkerPressHandlers';
import type {LngLat} from '../../platform/map/map.types';
import {
  getCollectedSelectedVehicle,
  getCollectedUnselectedVehicles,
  getIsCollectedVehiclesPollingSelector,
} from '../../rdx/deploy/collectedVehicles/selectors';
import {FeedbackType} from '../../uikit/helpers/haptics';
import {vibrate} from '../../uikit/helpers/vibrate';
import {useLatestRef} from '../../utils/hooks/useLatestRef';

/** Shows the vehicles that the worker has collected, if the switch in the app bar is on. */
export function DeploySessionVehicleMarkers() {
  const {zoomLevel: exactZoom, moveToPositionWithZoom} = useMapViewContext();
  const zoomLevel = Math.floor(exactZoom);
  const latestZoom = useLatestRef(exactZoom);
  const isShown = useSelector(getIsCollectedVehiclesPollingSelector);
  const vehicles = useSelector(getCollectedUnselectedVehicles);
  const selectedVehicle = useSelector(getCollectedSelectedVehicle);
  const {onMarkerPress} = useVehicleMarkerPressHandlers();
  const onClusterPress = useCallback(
    ([lng, lat]: LngLat) => {
      vibrate(FeedbackType.Medium);
      moveToPositionWithZoom({lat, lng}, latestZoom.current + 2);
    },
    [latestZoom, moveToPositionWithZoom],
  );
  return (
    isShown && (
      <>
        <VehicleMarker
          vehicles={vehicles}
          zoomLevel={zoomLevel}
          onMarkerPress={onMarkerPress}
          onClusterPress={onClusterPress}
        />
        <SelectedVehicleMarker selectedVehicle={selectedVehicle} zoomLevel={zoomLevel} />
      </>
    )
  );
}
