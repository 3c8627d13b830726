import type {MapVehicle} from './vehicleMarkerTypes';

/**
 * Caches the result for each vehicle until the vehicle object or an option changes. Every poll returns thousands of
 * vehicles. If a vehicle's feature is the same object as before, the map doesn't have to process it again.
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
