import type {FeatureCollection} from 'geojson';
import {memo, useMemo} from 'react';

import type {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
import {style} from './markerStyles';
import {
  type GetExtraFeatureProperties,
  getFeatureFromVehicle,
  getVehicleMaxTaskPriority,
  getVehicleWithTasksMarker,
  type MapVehicle,
} from './vehicleShapes';

interface SelectedVehicleMarkerProps {
  selectedVehicle?: MapVehicle | null;
  zoomLevel: number;
  priority?: VehicleTaskPriority;
  addFeatureProperties?: GetExtraFeatureProperties;
}

/**
 * Shows the selected vehicle as a large pin on top of everything else. Pass the vehicle's ID to `VehicleMarker` as
 * well, so that its small pin is hidden.
 */
export const SelectedVehicleMarker = memo(function SelectedVehicleMarker({
  selectedVehicle,
  zoomLevel,
  priority,
  addFeatureProperties,
}: SelectedVehicleMarkerProps) {
  const data = useMemo((): FeatureCollection | undefined => {
    if (!selectedVehicle) return undefined;
    const vehiclePriority = priority ?? getVehicleMaxTaskPriority(selectedVehicle.tasks);
    const icon = getVehicleWithTasksMarker({
      zoomLvl: zoomLevel,
      isSelected: true,
      vehicleType: selectedVehicle.type ?? selectedVehicle.vehicle_type,
      vehicleState: selectedVehicle.state,
      vehiclePriority,
    });
    const feature = getFeatureFromVehicle(selectedVehicle, icon, vehiclePriority, addFeatureProperties);
    return {type: 'FeatureCollection', features: feature ? [feature] : []};
  }, [selectedVehicle, zoomLevel, priority, addFeatureProperties]);

  if (!data) return null;
  return (
    <MapSource id="vehiclesSourceSelected" data={data}>
      <MapLayer id="selectedVehicle" type="symbol" {...style.markerLayerStyle} />
    </MapSource>
  );
});
