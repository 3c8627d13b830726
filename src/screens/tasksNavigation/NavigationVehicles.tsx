import {useCallback, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {SelectedVehicleMarker} from '../../components/map/vehicles/SelectedVehicleMarker';
import {VehicleMarker} from '../../components/map/vehicles/VehicleMarker';
import {useVehicleMarkerPressHandlers} from '../../components/mapScreen/useVehicleMarkerPressHandlers';
import {handleMarkerClickAction} from '../../rdx/collection/actions';
import {selectPositionDataValueBySensorData} from '../../rdx/position/selectors';
import {
  selectActiveNavigationVehiclesList,
  selectCurrentShownVehicles,
  selectServicedVehicleIds,
} from '../../rdx/tasksNavigation/selectors';
import {selectSelectedVehicleId} from '../../rdx/vehicle/selectors';
import {useLatestRef} from '../../utils/hooks/useLatestRef';

/** Leaves room for the app bar and the vehicle's card. Order: top, right, bottom, left. */
const MAP_PADDING: [number, number, number, number] = [100, 100, 400, 100];

/** Whenever the next vehicle changes, fits the map to the worker and the vehicle, and opens the vehicle's card. */
function useShowNextVehicle() {
  const dispatch = useDispatch();
  const {fitMapIntoBounds} = useMapViewContext();
  const vehicle = useSelector(selectCurrentShownVehicles)[0];
  const position = useSelector(selectPositionDataValueBySensorData);
  const latest = useLatestRef({vehicle, position});
  const vehicleId = vehicle?.vehicle_id;
  useEffect(() => {
    const {vehicle, position} = latest.current;
    // If the worker's position isn't known yet, don't wait for it. Otherwise, the map could jump away later, after the
    // worker has moved it.
    if (!vehicle || !position) return;
    const {lat, lng} = vehicle;
    if (lat != null && lng != null) {
      fitMapIntoBounds(
        {lat: Math.max(position.lat, lat), lng: Math.max(position.lng, lng)},
        {lat: Math.min(position.lat, lat), lng: Math.min(position.lng, lng)},
        MAP_PADDING,
      );
    }
    dispatch(handleMarkerClickAction(vehicle.vehicle_id));
  }, [vehicleId, latest, fitMapIntoBounds, dispatch]);
}

export function NavigationVehicles() {
  const zoomLevel = Math.floor(useMapViewContext().zoomLevel);
  const pressHandlers = useVehicleMarkerPressHandlers();
  const vehicles = useSelector(selectActiveNavigationVehiclesList);
  const servicedIds = useSelector(selectServicedVehicleIds);
  const selectedId = useSelector(selectSelectedVehicleId);
  const selectedVehicle = vehicles.find(({vehicle_id: id}) => id === selectedId);
  const addFeatureProperties = useCallback(
    ({vehicle_id: id}: {vehicle_id: number}) => ({opacity: servicedIds.has(id) ? 0.5 : 1}),
    [servicedIds],
  );
  useShowNextVehicle();
  return (
    <>
      <VehicleMarker
        vehicles={vehicles}
        selectedVehicleId={selectedVehicle?.vehicle_id}
        zoomLevel={zoomLevel}
        addFeatureProperties={addFeatureProperties}
        {...pressHandlers}
      />
      <SelectedVehicleMarker
        selectedVehicle={selectedVehicle}
        zoomLevel={zoomLevel}
        addFeatureProperties={addFeatureProperties}
      />
    </>
  );
}
