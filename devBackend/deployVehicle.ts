import {RentalCityAreaType} from '../src/gen/didodoVazaz/enums/RentalCityAreaType';
import {VehicleState} from '../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskState} from '../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../src/gen/didodoVazaz/enums/VehicleTaskType';
import {calculateDistance} from '../src/utils/calculateDistance';
import type {DevState} from './devState';
import type {User} from './features/users';
import {makeAreaTest} from './makeAreaTest';
import {refuse} from './refuse';
import type {Position} from './seededRandom';
import type {StoredVehicle} from './vehicles/StoredVehicle';

const NEARBY_METRES = 50;
const deploymentTasks: VehicleTaskType[] = [VehicleTaskType.REBALANCE, VehicleTaskType.DEPLOY];
const openStates: VehicleTaskState[] = [VehicleTaskState.OPENED, VehicleTaskState.IN_PROGRESS];

/** Collected by this worker, or by nobody in particular. */
export const isHeldBy = ({id}: User, {state, held_by}: StoredVehicle) =>
  state === VehicleState.COLLECTED && (held_by ?? id) === id;

/** Where the request says that its worker stands. */
export function getWorkerPlace({gps_lat, gps_lng}: {gps_lat?: string; gps_lng?: string}): Position {
  if (!gps_lat || !gps_lng)
    refuse(702, 'INVALID_REQUEST', {title: 'No position', text: 'We need to know where you are'});
  return {lat: Number(gps_lat), lng: Number(gps_lng)};
}

export const findDeploymentArea = ({city_areas}: DevState, place: Position) =>
  Object.values(city_areas).find(area => area.type === RentalCityAreaType.DEPLOYMENT_SPOT && makeAreaTest(area)(place));

/** Why the rebalance task of the vehicle would fail here. A held vehicle keeps the place where it was collected. */
export const getFailConditions = (state: DevState, vehicle: StoredVehicle, place: Position) => ({
  failTaskOutsideOfSpot: !findDeploymentArea(state, place),
  failTaskDeployNearby: calculateDistance(vehicle, place) < NEARBY_METRES,
});

/** Puts the vehicle on the street, and gives the tasks that this has ended. */
export function deployVehicle(state: DevState, vehicle: StoredVehicle, place: Position) {
  const isFailed = Object.values(getFailConditions(state, vehicle, place)).includes(true);
  const now = Math.floor(Date.now() / 1000);
  const ended = (vehicle.vehicle_tasks ?? []).filter(
    task => deploymentTasks.includes(task.task_type) && openStates.includes(task.state),
  );
  for (const task of ended) task.state = isFailed ? VehicleTaskState.FAILED : VehicleTaskState.CLOSED;
  Object.assign(vehicle, {
    ...place,
    state: VehicleState.OPERATIONAL,
    in_state_since_ts: now,
    last_location_ts: now,
    last_update: now,
  });
  delete vehicle.held_by;
  delete vehicle.booked_by;
  delete vehicle.before_collect;
  return ended;
}
