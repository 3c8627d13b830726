import type {MapVehicle} from './vehicleMarkerTypes';

/**
 * What was made of a vehicle stays the same object while neither the vehicle nor an option changes.
 * A poll brings thousands of vehicles, and the map looks only at what is new.
 */
export function keepForVehicle<Options extends readonly unknown[], Result>(
  make: (vehicle: MapVehicle, ...options: Options) => Result,
) {
  const kept = new WeakMap<MapVehicle, {options: Options; result: Result}>();
  return (vehicle: MapVehicle, ...options: Options): Result => {
    const known = kept.get(vehicle);
    if (known?.options.every((option, index) => option === options[index])) return known.result;
    const result = make(vehicle, ...options);
    kept.set(vehicle, {options, result});
    return result;
  };
}
