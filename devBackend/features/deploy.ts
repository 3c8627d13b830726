import {z} from 'zod';

import {deployEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/deployEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {throwApiError} from '../apiError';
import {
  deployVehicle,
  evaluateRebalanceFailConditions,
  getWorkerPositionFromQuery,
  isVehicleHeldBy,
} from '../deployVehicle';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import type {User} from './users';
import {findVehicleByUuid, toListedVehicle} from './vehicles';

const SECONDS_PER_DAY = 24 * 3600;

function getHeldVehicle(state: DevState, user: User, uuid: string) {
  const vehicle = findVehicleByUuid(state, uuid);
  return isVehicleHeldBy(user, vehicle) ? vehicle : throwApiError(400, 'VEHICLE_IS_NOT_IN_COLLECTED_STATE');
}

export const deploy: BackendFeature = {
  handlers: [
    createEndpointHandler(vehicleEndpoints.vehicleGetCollectedList, {
      handle: ({state, user}) => ({
        vehicles: Object.values(state.vehicles)
          .filter(vehicle => isVehicleHeldBy(user, vehicle))
          .map(toListedVehicle),
      }),
    }),
    createEndpointHandler(deployEndpoints.deployEvaluateRebalanceTaskFailConditions, {
      body: z.object({vehicle_uuid: z.string(), is_scanned: z.boolean()}),
      handle: ({state, user, query, body}) =>
        evaluateRebalanceFailConditions(
          state,
          getHeldVehicle(state, user, body.vehicle_uuid),
          getWorkerPositionFromQuery(query),
        ),
    }),
    createEndpointHandler(deployEndpoints.deployBookForDeployment, {
      body: z.object({vehicle_uuid: z.string()}),
      handle: ({state, user, body}) => {
        const vehicle = getHeldVehicle(state, user, body.vehicle_uuid);
        if ((vehicle.last_location_ts ?? 0) < getNowInSeconds() - SECONDS_PER_DAY)
          throwApiError(400, 'CANT_DEPLOY_TOO_OLD_LOCATION');
        vehicle.booked_by = user.id;
      },
    }),
    createEndpointHandler(deployEndpoints.deployDeployed, {
      body: z.object({vehicle_uuid: z.string(), is_scanned: z.boolean().optional()}),
      handle: ({state, user, query, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        if (vehicle.booked_by !== user.id || !isVehicleHeldBy(user, vehicle)) {
          throwApiError(400, 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION');
        }
        deployVehicle({state, user}, vehicle, getWorkerPositionFromQuery(query));
      },
    }),
  ],
};
