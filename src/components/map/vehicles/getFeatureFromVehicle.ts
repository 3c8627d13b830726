import type {Feature, Point} from 'geojson';

import type {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {getVehicleMarkerSortKey} from './getVehicleMarkerSortKey';
import type {AddFeatureProperties, MapVehicle} from './vehicleMarkerTypes';

/** Nothing for a vehicle without a position. */
export function getFeatureFromVehicle<Vehicle extends MapVehicle>(
  vehicle: Vehicle,
  icon: string,
  priority?: VehicleTaskPriority,
  addFeatureProperties?: AddFeatureProperties<Vehicle>,
): Feature<Point> | undefined {
  const {lat, lng, vehicle_id: vehicleId} = vehicle;
  if (!lat || !lng) return undefined;
  return {
    type: 'Feature',
    id: vehicleId,
    geometry: {type: 'Point', coordinates: [lng, lat]},
    // A phone's map compares numbers in 32 bits, where great ids are alike.
    properties: {
      icon,
      vehicleId,
      vehicleKey: String(vehicleId),
      sortKey: getVehicleMarkerSortKey(priority, lat),
      ...addFeatureProperties?.(vehicle),
    },
  };
}
