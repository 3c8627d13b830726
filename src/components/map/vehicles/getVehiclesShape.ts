import type {FeatureCollection, Point} from 'geojson';

import type {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {getFeatureFromVehicle} from './getFeatureFromVehicle';
import {getVehicleMaxTaskPriority} from './getVehicleMaxTaskPriority';
import {getVehicleWithTasksMarker} from './getVehicleWithTasksMarker';
import type {AddFeatureProperties, MapVehicle} from './vehicleMarkerTypes';

interface Options<Vehicle extends MapVehicle> {
  vehicles: readonly Vehicle[];
  zoomLevel: number;
  priority?: VehicleTaskPriority;
  addFeatureProperties?: AddFeatureProperties<Vehicle>;
}

export function getVehiclesShape<Vehicle extends MapVehicle>({
  vehicles,
  zoomLevel,
  priority,
  addFeatureProperties,
}: Options<Vehicle>): FeatureCollection<Point> {
  const features = vehicles.flatMap(vehicle => {
    const vehiclePriority = priority ?? getVehicleMaxTaskPriority(vehicle.tasks);
    const icon = getVehicleWithTasksMarker({
      zoomLvl: zoomLevel,
      vehicleType: vehicle.type ?? vehicle.vehicle_type,
      vehicleState: vehicle.state,
      vehiclePriority,
    });
    return getFeatureFromVehicle(vehicle, icon, vehiclePriority, addFeatureProperties) ?? [];
  });
  return {type: 'FeatureCollection', features};
}
