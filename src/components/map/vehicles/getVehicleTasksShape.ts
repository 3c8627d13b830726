import type {Feature, FeatureCollection, Point} from 'geojson';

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
  const features: Feature<Point>[] = [];
  for (const vehicle of vehicles) {
    const {tasks = []} = vehicle;
    const pin = tasks.length
      ? getFeatureFromVehicle(vehicle, '', getVehicleMaxTaskPriority(tasks), addFeatureProperties)
      : undefined;
    if (!pin) continue;
    [...tasks]
      .sort((a, b) => (b.priority ?? 0) - (a.priority ?? 0))
      .forEach(({task_type: type}, place) => {
        const properties = {...pin.properties, icon: `task-${type}`, place: String(place)};
        features.push({type: 'Feature', id: `${pin.id}/${place}`, geometry: pin.geometry, properties});
      });
  }
  return {type: 'FeatureCollection', features};
}
