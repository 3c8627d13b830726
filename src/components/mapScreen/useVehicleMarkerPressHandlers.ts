import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

import type {LngLat} from '../../platform/map/map.types';
import {handleMarkerClickAction} from '../../rdx/collection/actions';
import {FeedbackType} from '../../uikit/helpers/haptics';
import {vibrate} from '../../uikit/helpers/vibrate';
import {useMapViewContext} from '../map/MapViewContext';
import type {MapVehicle} from '../map/vehicles/vehicleShapes';
import {clusterMaxZoomLevel} from '../map/vehicles/zoomLevels';
import {useZoomToPosition} from './useZoomToPosition';

const ZOOM_AFTER_CLUSTER_PRESS = clusterMaxZoomLevel + 2;

/** Returns the handlers for pressing a vehicle or a cluster. The deployment map has its own handler for clusters. */
export function useVehicleMarkerPressHandlers() {
  const dispatch = useDispatch();
  const {moveToPositionWithZoom} = useMapViewContext();
  const zoomToPosition = useZoomToPosition();

  const onMarkerPress = useCallback(
    ({vehicle_id: id, lat, lng}: MapVehicle) => {
      vibrate(FeedbackType.Medium);
      if (lat && lng) zoomToPosition({lat, lng});
      dispatch(handleMarkerClickAction(id));
    },
    [dispatch, zoomToPosition],
  );

  const onClusterPress = useCallback(
    ([lng, lat]: LngLat) => {
      vibrate(FeedbackType.Medium);
      moveToPositionWithZoom({lat, lng}, ZOOM_AFTER_CLUSTER_PRESS);
    },
    [moveToPositionWithZoom],
  );
  return {onMarkerPress, onClusterPress};
}
