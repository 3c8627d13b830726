import {z} from 'zod';

import {deployEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/deployEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {deployVehicle, getFailConditions, getWorkerPlace, isHeldBy} from '../deployVehicle';
import type {DevState} from '../devState';
import {answer, type Feature} from '../feature';
import {refuse} from '../refuse';
import type {User} from './users';
import {findVehicleByUuid, toListed} from './vehicles';

const DAY = 24 * 3600;

function findHeldVehicle(state: DevState, user: User, uuid: string) {
  const vehicle = findVehicleByUuid(state, uuid);
  return isHeldBy(user, vehicle) ? vehicle : refuse(400, 'VEHICLE_IS_NOT_IN_COLLECTED_STATE');
}

export const deploy: Feature = {
  answers: [
    answer(vehicleEndpoints.vehicleGetCollectedList, {
      handle: ({state, user}) => ({
        vehicles: Object.values(state.vehicles)
          .filter(vehicle => isHeldBy(user, vehicle))
          .map(toListed),
      }),
    }),
    answer(deployEndpoints.deployEvaluateRebalanceTaskFailConditions, {
      body: z.object({vehicle_uuid: z.string(), is_scanned: z.boolean()}),
      handle: ({state, user, query, body}) =>
        getFailConditions(state, findHeldVehicle(state, user, body.vehicle_uuid), getWorkerPlace(query)),
    }),
    answer(deployEndpoints.deployBookForDeployment, {
      body: z.object({vehicle_uuid: z.string()}),
      handle: ({state, user, body}) => {
        const vehicle = findHeldVehicle(state, user, body.vehicle_uuid);
        if ((vehicle.last_location_ts ?? 0) < Date.now() / 1000 - DAY) refuse(400, 'CANT_DEPLOY_TOO_OLD_LOCATION');
        vehicle.booked_by = user.id;
      },
    }),
    answer(deployEndpoints.deployDeployed, {
      body: z.object({vehicle_uuid: z.string(), is_scanned: z.boolean().optional()}),
      handle: ({state, user, query, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        if (vehicle.booked_by !== user.id || !isHeldBy(user, vehicle)) {
          refuse(400, 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION');
        }
        deployVehicle({state, user}, vehicle, getWorkerPlace(query));
      },
    }),
  ],
};
