import type {DevBackend} from '../../devBackend/startDevBackend';
import {VehicleTaskPriority} from '../../src/gen/didodoVazaz/enums/VehicleTaskPriority';

export const POLLING_SECONDS = 3;
export const CENTRE = {lat: 54.6872, lng: 25.2797};
/** Stands alone, north of the worker, and changes its priority from poll to poll. */
const WATCHED = {vehicle_id: 1, lat: CENTRE.lat + 0.0018, lng: CENTRE.lng};
/** On its pin, beside the drawing. */
export const PIXEL = {x: 200, y: 280};
export const RED = [216, 31, 48];
export const GREEN = [23, 137, 90];

/** One vehicle of a hundred gets more urgent in every second poll. */
export function changeVehicles({controls}: DevBackend, isRed: boolean) {
  const priority = isRed ? VehicleTaskPriority.CRITICAL : VehicleTaskPriority.NORMAL;
  Object.values(controls.live.vehicles).forEach((vehicle, index) => {
    if (vehicle.vehicle_id === WATCHED.vehicle_id || index % 100 === 0) vehicle.vehicle_tasks![0]!.priority = priority;
  });
}

export function setPollingSeconds({controls}: DevBackend, seconds: number) {
  for (const {search} of Object.values(controls.live.configurations)) search.vehicles_polling_interval_s = seconds;
}

export function loadVehicles(backend: DevBackend, count: number) {
  const {controls} = backend;
  controls.reset({scenario: `vehicles-${count}`, state: {vehicles: {[WATCHED.vehicle_id]: WATCHED}}});
  const {vehicles} = controls.live;
  // Co-workers walk, and would be drawn anew.
  controls.live.charger_locations = {};
  for (const {vehicle_id: id, lat, lng} of Object.values(vehicles)) {
    const isNear = Math.abs(lat - WATCHED.lat) < 0.001 && Math.abs(lng - WATCHED.lng) < 0.001;
    // Every vehicle of the list has a task whose priority can change.
    if ((isNear && id !== WATCHED.vehicle_id) || !vehicles[id]!.vehicle_tasks?.length) delete vehicles[id];
  }
  setPollingSeconds(backend, POLLING_SECONDS);
}
