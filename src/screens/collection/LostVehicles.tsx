import type {Feature} from 'geojson';
import {useCallback, useMemo} from 'react';
import {useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {OrderLayerIndex} from '../../components/map/OrderLayerIndex';
import {PressTargetLayer} from '../../components/map/PressTargetLayer';
import {PIN_HIT_SLOP, style} from '../../components/map/vehicles/markerStyles';
import {getVehiclesShape} from '../../components/map/vehicles/vehicleShapes';
import {useVehicleMarkerPressHandlers} from '../../components/mapScreen/useVehicleMarkerPressHandlers';
import {VehicleTaskPriority} from '../../gen/didodoVazaz/enums/VehicleTaskPriority';
import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {MapLayer} from '../../platform/map/MapLayer';
import {MapSource} from '../../platform/map/MapSource';
import {selectLostVehiclesByBeacons} from '../../rdx/collection/selectors';
import {selectSelectedVehicleId} from '../../rdx/vehicle/selectors';

interface LostVehicleMarkerProps {
  vehicles: readonly CollectableVehicle[];
  zoomLevel: number;
  onMarkerPress(vehicle: CollectableVehicle): void;
}

function LostVehicleMarker({vehicles, zoomLevel, onMarkerPress}: LostVehicleMarkerProps) {
  const data = useMemo(
    () => getVehiclesShape({vehicles, zoomLevel, priority: VehicleTaskPriority.CRITICAL}),
    [vehicles, zoomLevel],
  );
  const onPress = useCallback(
    ([feature]: Feature[]) => {
      const vehicle = vehicles.find(({vehicle_id: id}) => id === feature?.properties?.vehicleId);
      if (vehicle) onMarkerPress(vehicle);
    },
    [vehicles, onMarkerPress],
  );
  return (
    <MapSource id="lostVehicleSource" data={data} hitSlop={PIN_HIT_SLOP} onPress={onPress}>
      <MapLayer id="lostVehicle" type="symbol" beforeId={OrderLayerIndex.LOST_VEHICLES} {...style.markerLayerStyle} />
      <PressTargetLayer id="lostVehiclePress" zoomLevel={zoomLevel} />
    </MapSource>
  );
}

/** Shows lost vehicles whose beacons are in range, on top of all other vehicles on the map. */
export function LostVehicles() {
  const zoomLevel = Math.floor(useMapViewContext().zoomLevel);
  const {onMarkerPress} = useVehicleMarkerPressHandlers();
  const lostVehicles = useSelector(selectLostVehiclesByBeacons);
  const selectedId = useSelector(selectSelectedVehicleId);
  const vehicles = useMemo(
    () => lostVehicles.filter(({vehicle_id: id}) => id !== selectedId),
    [lostVehicles, selectedId],
  );
  return <LostVehicleMarker vehicles={vehicles} zoomLevel={zoomLevel} onMarkerPress={onMarkerPress} />;
}
