import type {MapVehicle} from './vehicleMarkerTypes';

/**
 * What was made of a vehicle stays the same object while neither the vehicle nor an option changes.
 * A poll brings thousands of vehicles, and the map looks only at what is new.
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
