import type {Feature, FeatureCollection, Point} from 'geojson';

import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import type {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../../../gen/didodoVazaz/enums/VehicleType';
import {zoomBorderConfiguration} from './zoomLevels';

interface MapVehicleTask {
  task_type: VehicleTaskType;
  priority?: VehicleTaskPriority;
}

/** The fields of a vehicle that the markers need. Every vehicle list in the app contains them. */
export interface MapVehicle {
  vehicle_id: number;
  lat?: number;
  lng?: number;
  type?: VehicleType;
  vehicle_type?: VehicleType;
  state?: VehicleState;
  tasks?: readonly MapVehicleTask[];
}

/** Returns additional properties for the vehicle's features, such as `opacity`. */
export type GetExtraFeatureProperties = (vehicle: MapVehicle) => Record<string, string | number | boolean>;

/** Called for thousands of vehicles when the list first loads, so avoid allocating arrays here. */
export function getVehicleMaxTaskPriority(tasks: readonly MapVehicleTask[] = []): VehicleTaskPriority {
  if (!tasks.length) return VehicleTaskPriority.NORMAL;
  let highest: VehicleTaskPriority = VehicleTaskPriority.LOW;
  for (const {priority} of tasks) {
    if (priority !== undefined && priority > highest) highest = priority;
  }
  return highest;
}

const priorityNames: Record<VehicleTaskPriority, string> = {
  [VehicleTaskPriority.LOW]: 'low',
  [VehicleTaskPriority.NORMAL]: 'normal',
  [VehicleTaskPriority.HIGH]: 'high',
  [VehicleTaskPriority.CRITICAL]: 'critical',
};

interface VehicleMarkerOptions {
  zoomLvl: number;
  isSelected?: boolean;
  vehicleType?: VehicleType;
  vehicleState?: VehicleState;
  vehiclePriority?: VehicleTaskPriority;
}

/** Returns the name of the vehicle's icon in the map style. */
export function getVehicleWithTasksMarker({
  zoomLvl,
  isSelected,
  vehicleType,
  vehicleState,
  vehiclePriority,
}: VehicleMarkerOptions) {
  const size = isSelected ? 'large' : zoomLvl < zoomBorderConfiguration ? 'small' : 'medium';
  const lost = vehicleState === VehicleState.LOST && size !== 'small' ? 'lost' : '';
  const type = vehicleType === VehicleType.EBIKE ? 'ebike' : 'scooter';
  const priority = priorityNames[vehiclePriority ?? VehicleTaskPriority.NORMAL] ?? 'normal';
  return `vehicle-${lost}${type}-${size}-${priority}`;
}

/** Markers with a larger key are drawn on top: first by priority, then by how far south they are. */
const getVehicleMarkerSortKey = (priority = 0, lat = 0): number => priority * 1000 + 90 - lat;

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

/**
 * Caches the result for each vehicle until the vehicle object or an option changes. Every poll returns thousands of
 * vehicles, and the map only has to process those whose feature is a new object.
 */
function memoizePerVehicle<Options extends readonly unknown[], Result>(
  compute: (vehicle: MapVehicle, ...options: Options) => Result,
) {
  const cache = new WeakMap<MapVehicle, {options: Options; result: Result}>();
  return (vehicle: MapVehicle, ...options: Options): Result => {
    const cached = cache.get(vehicle);
    if (cached?.options.every((option, index) => option === options[index])) return cached.result;
    const result = compute(vehicle, ...options);
    cache.set(vehicle, {options, result});
    return result;
  };
}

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
