import type {Feature, FeatureCollection, Point} from 'geojson';

import type {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {getFeatureFromVehicle} from './getFeatureFromVehicle';
import {getVehicleMaxTaskPriority} from './getVehicleMaxTaskPriority';
import {getVehicleWithTasksMarker} from './getVehicleWithTasksMarker';
import {memoizePerVehicle} from './memoizePerVehicle';
import type {GetExtraFeatureProperties, MapVehicle} from './vehicleMarkerTypes';

interface VehiclesShapeOptions {
  vehicles: readonly MapVehicle[];
  zoomLevel: number;
  priority?: VehicleTaskPriority;
  addFeatureProperties?: GetExtraFeatureProperties;
}

const getVehicleMapFeature = memoizePerVehicle(
  (vehicle, zoomLvl: number, priority?: VehicleTaskPriority, addFeatureProperties?: GetExtraFeatureProperties) => {
    const vehiclePriority = priority ?? getVehicleMaxTaskPriority(vehicle.tasks);
    const icon = getVehicleWithTasksMarker({
      zoomLvl,
      vehicleType: vehicle.type ?? vehicle.vehicle_type,
      vehicleState: vehicle.state,
      vehiclePriority,
    });
    return getFeatureFromVehicle(vehicle, icon, vehiclePriority, addFeatureProperties);
  },
);

export function getVehiclesShape({
  vehicles,
  zoomLevel,
  priority,
  addFeatureProperties,
}: VehiclesShapeOptions): FeatureCollection<Point> {
  const features: Feature<Point>[] = [];
  for (const vehicle of vehicles) {
    const pin = getVehicleMapFeature(vehicle, zoomLevel, priority, addFeatureProperties);
    if (pin) features.push(pin);
  }
  return {type: 'FeatureCollection', features};
}
