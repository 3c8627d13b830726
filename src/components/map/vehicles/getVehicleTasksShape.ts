import type {FeatureCollection, Point} from 'geojson';

import {getFeatureFromVehicle} from './getFeatureFromVehicle';
import {getVehicleMaxTaskPriority} from './getVehicleMaxTaskPriority';
import type {AddFeatureProperties, MapVehicle} from './vehicleMarkerTypes';
import {zoomBorderConfiguration} from './zoomLevels';

interface Options<Vehicle extends MapVehicle> {
  vehicles: readonly Vehicle[];
  zoomLevel: number;
  addFeatureProperties?: AddFeatureProperties<Vehicle>;
}

const nothing: FeatureCollection<Point> = {type: 'FeatureCollection', features: []};

/** A feature for each task, numbered by the place around its vehicle's pin; the most urgent comes first. */
export function getVehicleTasksShape<Vehicle extends MapVehicle>({
  vehicles,
  zoomLevel,
  addFeatureProperties,
}: Options<Vehicle>): FeatureCollection<Point> {
  if (zoomLevel < zoomBorderConfiguration) return nothing;
  const features = vehicles.flatMap(vehicle => {
    const {tasks = []} = vehicle;
    if (!tasks.length) return [];
    const priority = getVehicleMaxTaskPriority(tasks);
    return [...tasks]
      .sort((a, b) => (b.priority ?? 0) - (a.priority ?? 0))
      .flatMap(({task_type: type}, place) => {
        const feature = getFeatureFromVehicle(vehicle, `task-${type}`, priority, addFeatureProperties);
        return feature ? [{...feature, properties: {...feature.properties, place: String(place)}}] : [];
      });
  });
  return {type: 'FeatureCollection', features};
}
