import type {Feature, Point} from 'geojson';

import type {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {getVehicleMarkerSortKey} from './getVehicleMarkerSortKey';
import type {GetExtraFeatureProperties, MapVehicle} from './vehicleMarkerTypes';

/** Returns undefined if the vehicle has no position. */
export function getFeatureFromVehicle(
  vehicle: MapVehicle,
  icon: string,
  priority?: VehicleTaskPriority,
  addFeatureProperties?: GetExtraFeatureProperties,
): Feature<Point> | undefined {
  const {lat, lng, vehicle_id: vehicleId} = vehicle;
  if (!lat || !lng) return undefined;
  return {
    type: 'Feature',
    id: vehicleId,
    geometry: {type: 'Point', coordinates: [lng, lat]},
    // Use the string `vehicleKey` in filters: the map on Android compares numbers with 32-bit precision, which isn't
    // enough to distinguish large IDs.
    properties: {
      icon,
      vehicleId,
      vehicleKey: String(vehicleId),
      sortKey: getVehicleMarkerSortKey(priority, lat),
      ...addFeatureProperties?.(vehicle),
    },
  };
}
