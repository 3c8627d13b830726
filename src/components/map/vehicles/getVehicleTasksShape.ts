import type {Feature, FeatureCollection, Point} from 'geojson';

import {getFeatureFromVehicle} from './getFeatureFromVehicle';
import {getVehicleMaxTaskPriority} from './getVehicleMaxTaskPriority';
import {memoizePerVehicle} from './memoizePerVehicle';
import type {GetExtraFeatureProperties, MapVehicle} from './vehicleMarkerTypes';
import {zoomBorderConfiguration} from './zoomLevels';

interface VehicleTasksShapeOptions {
  vehicles: readonly MapVehicle[];
  zoomLevel: number;
  addFeatureProperties?: GetExtraFeatureProperties;
}

const emptyFeatureCollection: FeatureCollection<Point> = {type: 'FeatureCollection', features: []};

const getTaskMapFeatures = memoizePerVehicle(
  (vehicle, addFeatureProperties?: GetExtraFeatureProperties): Feature<Point>[] => {
    const {tasks = []} = vehicle;
    const pin = tasks.length
      ? getFeatureFromVehicle(vehicle, '', getVehicleMaxTaskPriority(tasks), addFeatureProperties)
      : undefined;
    if (!pin) return [];
    return [...tasks]
      .sort((a, b) => (b.priority ?? 0) - (a.priority ?? 0))
      .map(({task_type: type}, place) => ({
        type: 'Feature',
        id: `${pin.id}/${place}`,
        geometry: pin.geometry,
        properties: {...pin.properties, icon: `task-${type}`, place: String(place)},
      }));
  },
);

/**
 * Returns one feature per task. `place` is the task icon's position around the vehicle's pin, with 0 for the most
 * urgent task.
 */
export function getVehicleTasksShape({
  vehicles,
  zoomLevel,
  addFeatureProperties,
}: VehicleTasksShapeOptions): FeatureCollection<Point> {
  if (zoomLevel < zoomBorderConfiguration) return emptyFeatureCollection;
  const features: Feature<Point>[] = [];
  for (const vehicle of vehicles) {
    features.push(...getTaskMapFeatures(vehicle, addFeatureProperties));
  }
  return {type: 'FeatureCollection', features};
}
