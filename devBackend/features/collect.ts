import {z} from 'zod';

import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {collectEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/collectEndpoints';
import {changeTasks, setTasks} from '../changeTasks';
import {answer, type Feature} from '../feature';
import {refuse} from '../refuse';
import {findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

const collectableStates: VehicleState[] = [VehicleState.OPERATIONAL, VehicleState.LOST];

/** What becomes of an open task once its vehicle is in the worker's hands. */
const nextTaskStates: Partial<Record<VehicleTaskType, VehicleTaskState>> = {
  [VehicleTaskType.COLLECT]: VehicleTaskState.IN_PROGRESS,
  [VehicleTaskType.REBALANCE]: VehicleTaskState.IN_PROGRESS,
  [VehicleTaskType.SEARCH]: VehicleTaskState.CLOSED,
};

export const collect: Feature = {
  answers: [
    answer(collectEndpoints.collectCollect, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (vehicle.state === VehicleState.COLLECTED && vehicle.held_by !== user.id) {
          refuse(400, 'VEHICLE_WAS_COLLECTED_NOT_BY_CHARGER', {text: 'Another worker has this vehicle'});
        }
        if (!collectableStates.includes(vehicle.state)) refuse(400, 'SCOOTER_CANNOT_BE_COLLECTED');
        if (vehicle.safety_check_required) {
          refuse(10503, 'SAFETY_CHECK_REQUIRED', {
            title: 'Safety check needed',
            text: 'Check the vehicle before you collect it',
          });
        }
        const {state: itsState, in_state_since_ts, vehicle_tasks, missing_spare_part_report} = vehicle;
        vehicle.before_collect = {state: itsState, in_state_since_ts, vehicle_tasks, missing_spare_part_report};
        vehicle.held_by = user.id;
        vehicle.state = VehicleState.COLLECTED;
        vehicle.in_state_since_ts = Math.floor(Date.now() / 1000);
        changeTasks({state, user}, vehicle, nextTaskStates);
        delete vehicle.missing_spare_part_report;
      },
    }),
    answer(collectEndpoints.collectCancel, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (vehicle.state !== VehicleState.COLLECTED || vehicle.held_by !== user.id) {
          refuse(400, 'VEHICLE_IS_NOT_IN_COLLECTED_STATE');
        }
        const {vehicle_tasks, ...before} = vehicle.before_collect ?? {};
        if (vehicle_tasks) setTasks({state, user}, vehicle, vehicle_tasks);
        Object.assign(vehicle, before);
        delete vehicle.held_by;
        delete vehicle.before_collect;
      },
    }),
  ],
};
