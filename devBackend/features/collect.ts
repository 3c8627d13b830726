import {z} from 'zod';

import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {collectEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/collectEndpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {assertCollectAllowed, collectVehicle} from '../vehicles/collectVehicle';
import {setVehicleTasks} from '../vehicleTasks';
import {findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

export const collect: BackendFeature = {
  handlers: [
    createEndpointHandler(collectEndpoints.collectCollect, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        assertCollectAllowed(vehicle, user);
        collectVehicle({state, user}, vehicle);
      },
    }),
    createEndpointHandler(collectEndpoints.collectCancel, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (vehicle.state !== VehicleState.COLLECTED || vehicle.held_by !== user.id) {
          throwApiError(400, 'VEHICLE_IS_NOT_IN_COLLECTED_STATE');
        }
        const {vehicle_tasks, ...before} = vehicle.before_collect ?? {};
        if (vehicle_tasks) setVehicleTasks({state, user}, vehicle, vehicle_tasks);
        Object.assign(vehicle, before);
        delete vehicle.held_by;
        delete vehicle.before_collect;
      },
    }),
  ],
};
