import {useIsFocused} from '@react-navigation/native';
import {useCallback, useEffect, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {SelectedVehicleMarker} from '../../components/map/vehicles/SelectedVehicleMarker';
import {VehicleMarker} from '../../components/map/vehicles/VehicleMarker';
import {useVehicleMarkerPressHandlers} from '../../components/mapScreen/useVehicleMarkerPressHandlers';
import {handleMarkerClickAction} from '../../rdx/collection/actions';
import {selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import {selectPositionDataValueBySensorData} from '../../rdx/position/selectors';
import {
  selectActiveNavigationVehiclesList,
  selectCurrentShownVehicles,
  selectIsWaitingForVehicle,
  selectServicedVehicleIds,
} from '../../rdx/tasksNavigation/selectors';
import {setSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {selectSelectedVehicleId} from '../../rdx/vehicle/selectors';
import {useLatestRef} from '../../utils/hooks/useLatestRef';

/** Leaves room for the app bar and the vehicle's card. Order: top, right, bottom, left. */
const MAP_PADDING: [number, number, number, number] = [100, 100, 400, 100];

/**
 * Fits the map to the worker and the next vehicle, and opens the vehicle's card. This happens whenever the worker
 * presses "Go to next vehicle", even if the next vehicle stays the same. It also happens when the next vehicle changes,
 * unless the worker has scanned a vehicle and its card is still open.
 */
function useShowNextVehicle() {
  const dispatch = useDispatch();
  const {fitMapIntoBounds} = useMapViewContext();
  const isFocused = useIsFocused();
  const vehicle = useSelector(selectCurrentShownVehicles)[0];
  const servicedIds = useSelector(selectServicedVehicleIds);
  const selectedId = useSelector(selectSelectedVehicleId);
  const shouldScan = useSelector(selectShouldScanBeforeCollect);
  const position = useSelector(selectPositionDataValueBySensorData);
  const isWaiting = useSelector(selectIsWaitingForVehicle);
  const isBusy = selectedId !== null && !shouldScan && !isWaiting;
  const latest = useLatestRef({isFocused, vehicle, selectedId, isBusy, position});
  const isPostponed = useRef(false);
  const showNextVehicle = useCallback(() => {
    const {vehicle, selectedId, isBusy, position} = latest.current;
    // If the worker's position isn't known yet, don't wait for it. Otherwise, the map could jump away later, after the
    // worker has moved it.
    if (!vehicle || isBusy || !position) return;
    const {lat, lng} = vehicle;
    if (lat != null && lng != null) {
      fitMapIntoBounds(
        {lat: Math.max(position.lat, lat), lng: Math.max(position.lng, lng)},
        {lat: Math.min(position.lat, lat), lng: Math.min(position.lng, lng)},
        MAP_PADDING,
      );
    }
    // If the vehicle is already selected, `handleMarkerClickAction` would require another scan.
    const selectVehicle = vehicle.vehicle_id === selectedId ? setSelectedVehicleAction : handleMarkerClickAction;
    dispatch(selectVehicle(vehicle.vehicle_id));
  }, [latest, fitMapIntoBounds, dispatch]);

  const vehicleId = vehicle?.vehicle_id;
  useEffect(() => {
    // Don't change the selection while another screen covers the map, because that screen may depend on it. A safety
    // check, for example, would ask for another scan.
    isPostponed.current = !latest.current.isFocused;
    if (!isPostponed.current) showNextVehicle();
  }, [vehicleId, servicedIds, latest, showNextVehicle]);
  useEffect(() => {
    if (!isFocused || !isPostponed.current) return;
    isPostponed.current = false;
    showNextVehicle();
  }, [isFocused, showNextVehicle]);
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
