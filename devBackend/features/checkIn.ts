import {z} from 'zod';

import {VehicleHandleType} from '../../src/gen/didodoVazaz/enums/VehicleHandleType';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {checkInEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/checkInEndpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {isTaskOpen, updateOpenTasks} from '../vehicleTasks';
import {findVehicle} from './vehicles';

const COLLECT_ACTION_NOT_FOUND_CODE = 10016;

export const checkIn: BackendFeature = {
  handlers: [
    createEndpointHandler(checkInEndpoints.checkInScan, {
      body: z.object({
        vehicle_handle: z.object({type: z.enum(VehicleHandleType), value: z.union([z.string(), z.number()])}),
        is_scanned: z.boolean(),
      }),
      handle: ({state, user, body: {vehicle_handle}}) => {
        const vehicle = findVehicle(state, vehicle_handle);
        const hasTask = vehicle.vehicle_tasks?.some(
          task => task.task_type === VehicleTaskType.COLLECT && isTaskOpen(task),
        );
        if (!hasTask) throwApiError(COLLECT_ACTION_NOT_FOUND_CODE, 'COLLECT_ACTION_NOT_FOUND');
        updateOpenTasks({state, user}, vehicle, {[VehicleTaskType.COLLECT]: VehicleTaskState.CLOSED});
        return {vehicle_has_critical_error: Boolean(vehicle.iot_errors?.length) || vehicle.is_battery_faulty};
      },
    }),
  ],
};
