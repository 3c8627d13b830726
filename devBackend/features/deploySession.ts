import {z} from 'zod';

import {DeploySessionFailReason} from '../../src/gen/didodoVazaz/enums/DeploySessionFailReason';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {PhotoCluster} from '../../src/gen/didodoVazaz/records/DeploySessionPhotos';
import {deploySessionEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/deploySessionEndpoints';
import {calculateDistance} from '../../src/utils/calculateDistance';
import {throwApiError} from '../apiError';
import {findCity} from '../cities';
import {
  deployVehicle,
  findDeploymentArea,
  findNearbySpotForVehicle,
  getWorkerPositionFromQuery,
  isVehicleHeldBy,
} from '../deployVehicle';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNextId} from '../getNextId';
import {getNowInSeconds} from '../getNowInSeconds';
import {makeDeploySessions} from '../makeDeploySessions';
import type {GeoPosition} from '../seededRandom';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {startTask} from '../vehicleTasks';
import type {StoredSpot} from './deploymentSpots';
import type {User} from './users';
import {findVehicleByUuid} from './vehicles';

export interface StoredDeploySession {
  id: number;
  city_id: number;
  photo_url: string;
  /** ID of the deployment spot. */
  city_area_id?: number;
  lat?: number;
  lng?: number;
  /** Unix timestamp in seconds. */
  created: number;
  charger_id: number;
  charger_first_name: string;
  charger_last_name: string;
  vehicles: {
    vehicle_uuid: string;
    vehicle_type: VehicleType;
    task_type: VehicleTaskType;
    task_state: VehicleTaskState;
  }[];
}

const UNLOCK_DURATION_SECONDS = 60;
const LOW_CHARGE_PERCENT = 20;

function prepareVehicleForDeployment(user: User, vehicle: StoredVehicle) {
  if (!isVehicleHeldBy(user, vehicle) && vehicle.state !== VehicleState.WAITING_FOR_DEPLOYMENT) {
    throwApiError(400, 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION');
  }
  vehicle.prepared_by = user.id;
  vehicle.unlocked_for_test_until = getNowInSeconds() + UNLOCK_DURATION_SECONDS;
  return {unlocked_for_sec: UNLOCK_DURATION_SECONDS, vehicle_charge: vehicle.charge};
}

/** Returns the first spot that needs fewer vehicles than this session would deploy there. */
function findOverfilledSpot(state: DevState, place: GeoPosition, vehicles: StoredVehicle[]) {
  const brought = new Map<StoredSpot, number>();
  for (const vehicle of vehicles) {
    const spot = findNearbySpotForVehicle(state, place, vehicle);
    if (spot) brought.set(spot, (brought.get(spot) ?? 0) + 1);
  }
  return [...brought].find(([{vehicles_to_deploy: wanted}, count]) => wanted !== undefined && count > wanted)?.[0];
}

/**
 * Returns the type and final state of the vehicle's last rebalance or deploy task. If there is none, returns a closed
 * deploy task.
 */
function getLastDeploymentTask({vehicle_tasks = []}: StoredVehicle) {
  const task = [...vehicle_tasks]
    .reverse()
    .find(({task_type}) => task_type === VehicleTaskType.REBALANCE || task_type === VehicleTaskType.DEPLOY);
  return {
    task_type: task?.task_type ?? VehicleTaskType.DEPLOY,
    task_state: task?.state ?? VehicleTaskState.CLOSED,
  };
}

const PHOTO_CLUSTER_RADIUS_METERS = 30;
const SECONDS_PER_DAY = 86_400;

const listDeploySessions = ({deploy_sessions}: DevState, cityId: number) =>
  Object.values(deploy_sessions)
    .filter(({city_id}) => city_id === cityId)
    .sort((one, other) => other.created - one.created || other.id - one.id);

/** Groups photos that were taken close to each other. Each group has the position of its newest photo. */
function clusterPhotos(sessions: StoredDeploySession[]): PhotoCluster[] {
  const clusters: PhotoCluster[] = [];
  for (const {id, photo_url, created, lat, lng} of sessions) {
    if (lat === undefined || lng === undefined) continue;
    const photo = {id, photo_url, created, is_gray_out: getNowInSeconds() - created > SECONDS_PER_DAY};
    const near = clusters.find(
      ({center_lat, center_lng}) =>
        calculateDistance({lat: center_lat, lng: center_lng}, {lat, lng}) <= PHOTO_CLUSTER_RADIUS_METERS,
    );
    if (near) near.photos.push(photo);
    else clusters.push({center_lat: lat, center_lng: lng, photos: [photo]});
  }
  return clusters;
}

export const deploySession: BackendFeature = {
  seed: random => ({deploy_sessions: Object.fromEntries(makeDeploySessions(random).map(one => [one.id, one]))}),
  handlers: [
    createEndpointHandler(deploySessionEndpoints.deploySessionPrepare, {
      body: z.object({vehicle_uuid: z.string(), is_scanned: z.boolean()}),
      handle: ({state, user, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        const {charge} = vehicle;
        return {
          ...prepareVehicleForDeployment(user, vehicle),
          ...(charge < LOW_CHARGE_PERCENT && {
            warnings: [{title: 'Low battery', text: `The battery of ${vehicle.uuid} holds only ${charge}%.`}],
          }),
        };
      },
    }),
    createEndpointHandler(deploySessionEndpoints.deploySessionCheckOut, {
      body: z.object({vehicle_uuid: z.string(), is_scanned: z.boolean()}),
      handle: ({state, user, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        const answer = prepareVehicleForDeployment(user, vehicle);
        startTask({state, user}, vehicle, VehicleTaskType.DEPLOY);
        return answer;
      },
    }),
    createEndpointHandler(deploySessionEndpoints.deploySessionLockVehicles, {
      body: z.object({vehicle_uuids: z.array(z.string())}),
      handle: ({state, body}) => {
        const vehicles = body.vehicle_uuids.map(uuid => findVehicleByUuid(state, uuid));
        for (const vehicle of vehicles) delete vehicle.unlocked_for_test_until;
      },
    }),
    createEndpointHandler(deploySessionEndpoints.deploySessionFinish, {
      body: z.object({
        vehicle_uuids: z.array(z.string()),
        photo_url: z.string(),
        deploy_options: z.object({ignore_failures: z.boolean(), support_generic_fail_reasons: z.boolean()}),
      }),
      handle: ({state, user, query, body: {vehicle_uuids, photo_url, deploy_options}}) => {
        if (!vehicle_uuids.length) throwApiError(400, 'SPOT_NO_VEHICLES_PREPARED');
        if (!photo_url)
          throwApiError(702, 'INVALID_REQUEST', {title: 'No photo', text: 'Show how the vehicles are parked'});
        const place = getWorkerPositionFromQuery(query);
        const area = findDeploymentArea(state, place);
        if (!area && !deploy_options.ignore_failures) {
          return {
            session_fail_reason: DeploySessionFailReason.OUTSIDE_DEPLOYMENT_AREA,
            session_fail_reason_message: 'You are outside of every deployment spot.',
          };
        }
        const prepared = Object.values(state.vehicles).filter(
          ({uuid, prepared_by}) => prepared_by === user.id && vehicle_uuids.includes(uuid ?? ''),
        );
        const overfilled = !deploy_options.ignore_failures && findOverfilledSpot(state, place, prepared);
        if (overfilled) {
          return {
            session_fail_reason: DeploySessionFailReason.SLOTS_LIMIT_REACHED,
            session_fail_reason_message: `${overfilled.name ?? 'This spot'} wants only ${overfilled.vehicles_to_deploy} more vehicles.`,
          };
        }
        for (const vehicle of prepared) {
          deployVehicle({state, user}, vehicle, place);
          delete vehicle.unlocked_for_test_until;
        }
        if (prepared.length) {
          const id = getNextId(state.deploy_sessions);
          state.deploy_sessions[id] = {
            id,
            city_id: findCity(query).id,
            photo_url,
            ...(area && {city_area_id: area.id}),
            ...place,
            created: getNowInSeconds(),
            charger_id: user.id,
            charger_first_name: user.first_name,
            charger_last_name: user.last_name,
            vehicles: prepared.map(vehicle => ({
              vehicle_uuid: vehicle.uuid!,
              vehicle_type: vehicle.vehicle_type,
              ...getLastDeploymentTask(vehicle),
            })),
          };
        }
        return {
          session_fail_reason: null,
          session_fail_reason_message: null,
          failed_deploys: vehicle_uuids
            .filter(uuid => !prepared.some(vehicle => vehicle.uuid === uuid))
            .map(vehicle_uuid => ({vehicle_uuid, fail_reason_message: 'Scan the vehicle again before you deploy it'})),
        };
      },
    }),
    createEndpointHandler(deploySessionEndpoints.deploySessionGetClusteredPhotos, {
      handle: ({state, query}) => ({clusters: clusterPhotos(listDeploySessions(state, findCity(query).id))}),
    }),
    createEndpointHandler(deploySessionEndpoints.deploySessionGetGalleryPhotos, {
      handle: ({state, query}) => ({
        photos: listDeploySessions(state, findCity(query).id).map(({id, photo_url, created}) => ({
          id,
          photo_url,
          created,
        })),
      }),
    }),
    createEndpointHandler(deploySessionEndpoints.deploySessionGetSessionDetail, {
      body: z.object({session_id: z.union([z.number(), z.string()])}),
      handle: ({state, body: {session_id}}) => {
        const {
          city_id: _city,
          photo_url: _photo,
          ...session
        } = state.deploy_sessions[session_id] ?? throwApiError(404, 'DEPLOY_SESSION_NOT_FOUND');
        return session;
      },
    }),
  ],
};
