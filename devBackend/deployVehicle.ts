import {RentalCityAreaType} from '../src/gen/didodoVazaz/enums/RentalCityAreaType';
import {VehicleState} from '../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskState} from '../src/gen/didodoVazaz/enums/VehicleTaskState';
import {calculateDistance} from '../src/utils/calculateDistance';
import {throwApiError} from './apiError';
import {createIsInsideArea} from './createIsInsideArea';
import type {DevState} from './devState';
import type {StoredSpot} from './features/deploymentSpots';
import type {User} from './features/users';
import {getNowInSeconds} from './getNowInSeconds';
import type {GeoPosition} from './seededRandom';
import {releaseVehicleFromWorker} from './vehicles/setVehicleState';
import type {StoredVehicle} from './vehicles/StoredVehicle';
import {updateOpenTasks, type WorkerContext} from './vehicleTasks';

const NEARBY_RADIUS_METERS = 50;

/** True if the vehicle is collected and this worker has it. If `held_by` isn't set, this is true for every worker. */
export const isVehicleHeldBy = ({id}: User, {state, held_by}: StoredVehicle) =>
  state === VehicleState.COLLECTED && (held_by ?? id) === id;

/** Throws an API error if the request's query parameters contain no position. */
export function getWorkerPositionFromQuery({gps_lat, gps_lng}: {gps_lat?: string; gps_lng?: string}): GeoPosition {
  if (!gps_lat || !gps_lng)
    throwApiError(702, 'INVALID_REQUEST', {title: 'No position', text: 'We need to know where you are'});
  return {lat: Number(gps_lat), lng: Number(gps_lng)};
}

export const findDeploymentArea = ({city_areas}: DevState, place: GeoPosition) =>
  Object.values(city_areas).find(
    area => area.type === RentalCityAreaType.DEPLOYMENT_SPOT && createIsInsideArea(area)(place),
  );

/**
 * Returns each possible reason why the vehicle's rebalance task can fail, and whether it applies to a deployment at
 * this place. Call this before you change the position of `vehicle`, because the result depends on where it was
 * collected.
 */
export const evaluateRebalanceFailConditions = (state: DevState, vehicle: StoredVehicle, place: GeoPosition) => ({
  failTaskOutsideOfSpot: !findDeploymentArea(state, place),
  failTaskDeployNearby: calculateDistance(vehicle, place) < NEARBY_RADIUS_METERS,
});

const isVehicleAcceptedBySpot = ({vehicle_types: types}: StoredSpot, vehicle: StoredVehicle) =>
  !types?.length || types.includes(vehicle.vehicle_type);

/** Returns the closest spot within `NEARBY_RADIUS_METERS` that accepts this type of vehicle. */
export const findNearbySpotForVehicle = ({deployment_spots}: DevState, place: GeoPosition, vehicle: StoredVehicle) =>
  Object.values(deployment_spots)
    .map(spot => ({spot, distance: calculateDistance(spot, place)}))
    .filter(({spot, distance}) => distance <= NEARBY_RADIUS_METERS && isVehicleAcceptedBySpot(spot, vehicle))
    .sort((a, b) => a.distance - b.distance)[0]?.spot;

function updateSpotCountsAfterDeployment(spot: StoredSpot) {
  spot.vehicles_deployed = (spot.vehicles_deployed ?? 0) + 1;
  if (spot.vehicles_to_deploy) spot.vehicles_to_deploy -= 1;
}

/** Deploys the vehicle at this place and ends its collect, rebalance and deploy tasks. */
export function deployVehicle(context: WorkerContext, vehicle: StoredVehicle, place: GeoPosition): void {
  const {failTaskOutsideOfSpot, failTaskDeployNearby} = evaluateRebalanceFailConditions(context.state, vehicle, place);
  const failReasons: string[] = [];
  if (failTaskOutsideOfSpot) failReasons.push('Deployed outside of a spot');
  if (failTaskDeployNearby) failReasons.push('Deployed where it was collected');

  const spot = findNearbySpotForVehicle(context.state, place, vehicle);
  if (spot) updateSpotCountsAfterDeployment(spot);

  const now = getNowInSeconds();
  Object.assign(vehicle, {
    ...place,
    state: VehicleState.OPERATIONAL,
    in_state_since_ts: now,
    last_location_ts: now,
    last_update: now,
  });
  const result = failReasons.length ? VehicleTaskState.FAILED : VehicleTaskState.CLOSED;
  const nextTaskStates = {collect: VehicleTaskState.CLOSED, rebalance: result, deploy: result};
  updateOpenTasks(context, vehicle, nextTaskStates, failReasons);
  releaseVehicleFromWorker(vehicle);
  delete vehicle.prepared_by;
}
