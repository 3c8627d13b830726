import type {Feature, FeatureCollection, Point} from 'geojson';

import type {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {getFeatureFromVehicle} from './getFeatureFromVehicle';
import {getVehicleMaxTaskPriority} from './getVehicleMaxTaskPriority';
import {getVehicleWithTasksMarker} from './getVehicleWithTasksMarker';
import {keepForVehicle} from './keepForVehicle';
import type {AddFeatureProperties, MapVehicle} from './vehicleMarkerTypes';

interface Options<Vehicle extends MapVehicle> {
  vehicles: readonly Vehicle[];
  zoomLevel: number;
  priority?: VehicleTaskPriority;
  addFeatureProperties?: AddFeatureProperties<Vehicle>;
}

const getPin = keepForVehicle(
  (vehicle, zoomLvl: number, priority?: VehicleTaskPriority, addFeatureProperties?: AddFeatureProperties) => {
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

export function getVehiclesShape<Vehicle extends MapVehicle>({
  vehicles,
  zoomLevel,
  priority,
  addFeatureProperties,
}: Options<Vehicle>): FeatureCollection<Point> {
  const features: Feature<Point>[] = [];
  for (const vehicle of vehicles) {
    const pin = getPin(vehicle, zoomLevel, priority, addFeatureProperties as AddFeatureProperties | undefined);
    if (pin) features.push(pin);
  }
  return {type: 'FeatureCollection', features};
}
