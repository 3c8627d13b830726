import {z} from 'zod';

import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {checkInEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/checkInEndpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {hasOpenTask, updateOpenTasks} from '../vehicleTasks';
import {findVehicle, vehicleHandleSchema} from './vehicles';

export const checkIn: BackendFeature = {
  handlers: [
    createEndpointHandler(checkInEndpoints.checkInScan, {
      body: z.object({
        vehicle_handle: vehicleHandleSchema,
        is_scanned: z.boolean(),
      }),
      handle: ({state, user, body: {vehicle_handle}}) => {
        const vehicle = findVehicle(state, vehicle_handle);
        if (!hasOpenTask(vehicle, VehicleTaskType.COLLECT)) throwApiError(10016, 'COLLECT_ACTION_NOT_FOUND');
        updateOpenTasks({state, user}, vehicle, {[VehicleTaskType.COLLECT]: VehicleTaskState.CLOSED});
        return {vehicle_has_critical_error: Boolean(vehicle.iot_errors?.length) || vehicle.is_battery_faulty};
      },
    }),
  ],
};
