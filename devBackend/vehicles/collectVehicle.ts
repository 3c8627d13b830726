/*
 * Decides whether a worker may collect a vehicle, and hands the vehicle over. The check changes
 * nothing and has to run before the handover, which doesn't validate. The handover saves the old
 * values, marks the worker as holder and moves the open tasks on.
 */
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {throwApiError} from '../apiError';
import type {User} from '../features/users';
import {getNowInSeconds} from '../getNowInSeconds';
import {updateOpenTasks, type WorkerContext} from '../vehicleTasks';
import type {StoredVehicle} from './StoredVehicle';

const collectableStates: VehicleState[] = [VehicleState.OPERATIONAL, VehicleState.LOST];

/** New states for a vehicle's open tasks when a worker collects the vehicle, keyed by task type. */
const taskStatesAfterCollecting: Partial<Record<VehicleTaskType, VehicleTaskState>> = {
  [VehicleTaskType.COLLECT]: VehicleTaskState.IN_PROGRESS,
  [VehicleTaskType.REBALANCE]: VehicleTaskState.IN_PROGRESS,
  [VehicleTaskType.SEARCH]: VehicleTaskState.CLOSED,
};

/** Throws an API error if the worker can't collect the vehicle. */
export function assertCollectAllowed(vehicle: StoredVehicle, user: User): void {
  // Must precede the general state check, which would also reject a collected vehicle, but with a
  // less specific error.
  if (vehicle.state === VehicleState.COLLECTED && vehicle.held_by !== user.id) {
    throwApiError(400, 'VEHICLE_WAS_COLLECTED_NOT_BY_CHARGER', {text: 'Another worker has this vehicle'});
  }
  if (!collectableStates.includes(vehicle.state)) throwApiError(400, 'SCOOTER_CANNOT_BE_COLLECTED');
  if (vehicle.safety_check_required) {
    throwApiError(10503, 'SAFETY_CHECK_REQUIRED', {
      title: 'Safety check needed',
      text: 'Check the vehicle before you collect it',
    });
  }
}

export function collectVehicle(context: WorkerContext, vehicle: StoredVehicle): void {
  const {state, in_state_since_ts, vehicle_tasks, missing_spare_part_report} = vehicle;
  // Has to be saved before the assignments below overwrite these fields.
  vehicle.before_collect = {state, in_state_since_ts, vehicle_tasks, missing_spare_part_report};
  vehicle.held_by = context.user.id;
  vehicle.state = VehicleState.COLLECTED;
  vehicle.in_state_since_ts = getNowInSeconds();
  // Creates a new task list with new objects for the open tasks, so the list in `before_collect`
  // keeps the old states. Open tasks of types without an entry keep their state.
  updateOpenTasks(context, vehicle, taskStatesAfterCollecting);
  delete vehicle.missing_spare_part_report;
}
