import type {DevBackend} from '../../devBackend/startDevBackend';
import {VehicleTaskPriority} from '../../src/gen/didodoVazaz/enums/VehicleTaskPriority';

export const POLLING_INTERVAL_SECONDS = 3;
export const CITY_CENTER = {lat: 54.6872, lng: 25.2797};
/** Stands alone, north of the worker, and changes its priority from poll to poll. */
const WATCHED_VEHICLE = {vehicle_id: 1, lat: CITY_CENTER.lat + 0.0018, lng: CITY_CENTER.lng};
/** On its pin, beside the drawing. */
export const WATCHED_PIXEL = {x: 200, y: 280};
export const CRITICAL_COLOR = [216, 31, 48];
export const NORMAL_COLOR = [23, 137, 90];

/** One vehicle of a hundred gets more urgent in every second poll. */
export function changeVehiclePriorities({controls}: DevBackend, isRed: boolean) {
  const priority = isRed ? VehicleTaskPriority.CRITICAL : VehicleTaskPriority.NORMAL;
  Object.values(controls.liveState.vehicles).forEach((vehicle, index) => {
    if (vehicle.vehicle_id === WATCHED_VEHICLE.vehicle_id || index % 100 === 0)
      vehicle.vehicle_tasks![0]!.priority = priority;
  });
}

export function setPollingSeconds({controls}: DevBackend, seconds: number) {
  for (const {search} of Object.values(controls.liveState.configurations)) search.vehicles_polling_interval_s = seconds;
}

export function loadVehicles(backend: DevBackend, count: number) {
  const {controls} = backend;
  controls.reset({scenario: `vehicles-${count}`, state: {vehicles: {[WATCHED_VEHICLE.vehicle_id]: WATCHED_VEHICLE}}});
  const {vehicles} = controls.liveState;
  // Co-workers walk, and would be drawn anew.
  controls.liveState.charger_locations = {};
  for (const {vehicle_id: id, lat, lng} of Object.values(vehicles)) {
    const isNear = Math.abs(lat - WATCHED_VEHICLE.lat) < 0.001 && Math.abs(lng - WATCHED_VEHICLE.lng) < 0.001;
    // Every vehicle of the list has a task whose priority can change.
    if ((isNear && id !== WATCHED_VEHICLE.vehicle_id) || !vehicles[id]!.vehicle_tasks?.length) delete vehicles[id];
  }
  setPollingSeconds(backend, POLLING_INTERVAL_SECONDS);
}
