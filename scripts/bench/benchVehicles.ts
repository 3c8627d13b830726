import type {DevBackend} from '../../devBackend/startDevBackend';
import {VehicleTaskPriority} from '../../src/gen/didodoVazaz/enums/VehicleTaskPriority';

export const POLLING_INTERVAL_SECONDS = 3;
export const CITY_CENTER = {lat: 54.6872, lng: 25.2797};
/**
 * A vehicle north of the worker, with no other vehicles nearby. Benchmarks change its priority and measure when its
 * marker changes color.
 */
const WATCHED_VEHICLE = {vehicle_id: 1, lat: CITY_CENTER.lat + 0.0018, lng: CITY_CENTER.lng};
/** A pixel on the watched vehicle's marker, next to the icon. */
export const WATCHED_PIXEL = {x: 200, y: 280};
export const CRITICAL_MARKER_COLOR = [216, 31, 48];
export const NORMAL_MARKER_COLOR = [23, 137, 90];

/** Changes the priority of the watched vehicle and of every hundredth other vehicle. */
export function changeVehiclePriorities({controls}: DevBackend, isCritical: boolean) {
  const priority = isCritical ? VehicleTaskPriority.CRITICAL : VehicleTaskPriority.NORMAL;
  Object.values(controls.liveState.vehicles).forEach((vehicle, index) => {
    if (vehicle.vehicle_id === WATCHED_VEHICLE.vehicle_id || index % 100 === 0)
      vehicle.vehicle_tasks![0]!.priority = priority;
  });
}

export const setPollingInterval = ({controls}: DevBackend, seconds: number) =>
  controls.patchState({configuration: {search: {vehicles_polling_interval_s: seconds}}});

export function loadBenchVehicles(backend: DevBackend, count: number) {
  const {controls} = backend;
  controls.reset({scenario: `vehicles-${count}`, state: {vehicles: {[WATCHED_VEHICLE.vehicle_id]: WATCHED_VEHICLE}}});
  const {vehicles} = controls.liveState;
  // Remove the co-workers. Some of them move, so the map would be redrawn even if no vehicle has changed.
  controls.liveState.charger_locations = {};
  for (const {vehicle_id: id, lat, lng} of Object.values(vehicles)) {
    const isNear = Math.abs(lat - WATCHED_VEHICLE.lat) < 0.001 && Math.abs(lng - WATCHED_VEHICLE.lng) < 0.001;
    // Remove vehicles close to the watched one, and vehicles without a task, because they have no priority to change.
    if ((isNear && id !== WATCHED_VEHICLE.vehicle_id) || !vehicles[id]!.vehicle_tasks?.length) delete vehicles[id];
  }
  setPollingInterval(backend, POLLING_INTERVAL_SECONDS);
}
