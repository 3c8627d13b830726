import type {MapVehicle} from './vehicleMarkerTypes';

/**
 * Caches the result for each vehicle until the vehicle object or an option changes. Every poll returns thousands of
 * vehicles, and the map only has to process those whose feature is a new object.
 */
export function memoizePerVehicle<Options extends readonly unknown[], Result>(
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
