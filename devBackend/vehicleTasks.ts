import {VehicleTaskState} from '../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskStatus} from '../src/gen/didodoVazaz/enums/VehicleTaskStatus';
import type {VehicleTaskType} from '../src/gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleTask} from '../src/gen/didodoVazaz/records/VehicleTask';
import {findNearestCity} from './cities';
import type {DevState} from './devState';
import type {User} from './features/users';
import {getNextId} from './getNextId';
import {getNowInSeconds} from './getNowInSeconds';
import type {StoredVehicle} from './vehicles/StoredVehicle';
import {withTaskDefaults} from './vehicles/withVehicleDefaults';

export interface WorkerContext {
  state: DevState;
  /** The worker who changes the tasks. */
  user: User;
}

const isTaskOpen = ({state}: VehicleTask) =>
  state === VehicleTaskState.OPENED || state === VehicleTaskState.IN_PROGRESS;

export const getOpenTasks = ({vehicle_tasks = []}: StoredVehicle) => vehicle_tasks.filter(isTaskOpen);

export const hasOpenTask = (vehicle: StoredVehicle, type: VehicleTaskType) =>
  getOpenTasks(vehicle).some(({task_type}) => task_type === type);

/** True if the vehicle has an open task of this type that no worker has started yet. */
export const hasUnstartedTask = ({vehicle_tasks = []}: StoredVehicle, type: VehicleTaskType) =>
  vehicle_tasks.some(({task_type, state}) => task_type === type && state === VehicleTaskState.OPENED);

const statisticsStatusByTaskState: Partial<Record<VehicleTaskState, VehicleTaskStatus>> = {
  [VehicleTaskState.IN_PROGRESS]: VehicleTaskStatus.IN_PROGRESS,
  [VehicleTaskState.CLOSED]: VehicleTaskStatus.COMPLETED,
  [VehicleTaskState.FAILED]: VehicleTaskStatus.FAILED,
};

/**
 * Updates the task statistics after a task has changed its state. Tasks that are in progress or finished are
 * credited to the worker. If a task is open again, it is removed from the statistics.
 */
function updateTaskStatistics(
  {state, user}: WorkerContext,
  vehicle: StoredVehicle,
  task: VehicleTask,
  failReasons: string[],
) {
  const {task_sessions} = state;
  const known = Object.values(task_sessions).find(
    ({vehicle_id, task_type, created_at}) =>
      vehicle_id === vehicle.vehicle_id && task_type === task.task_type && created_at === task.created,
  );
  const task_status = statisticsStatusByTaskState[task.state];
  if (!task_status) {
    if (known) delete task_sessions[known.task_id];
    return;
  }
  const now = getNowInSeconds();
  const task_id = known?.task_id ?? getNextId(task_sessions);
  task_sessions[task_id] = {
    task_id,
    city_id: findNearestCity(vehicle).id,
    charger_id: user.id,
    task_type: task.task_type,
    task_status,
    created_at: task.created,
    started_at: known?.started_at ?? now,
    resolved_at: task_status === VehicleTaskStatus.IN_PROGRESS ? null : now,
    vehicle_id: vehicle.vehicle_id,
    vehicle_uuid: vehicle.uuid ?? '',
    vehicle_model: vehicle.vehicle_model,
    vehicle_type: vehicle.vehicle_type,
    lat: vehicle.lat,
    lng: vehicle.lng,
    task_fail_reasons:
      task_status === VehicleTaskStatus.FAILED ? failReasons.map(translated_reason => ({translated_reason})) : [],
  };
}

/**
 * Replaces the vehicle's tasks and updates the task statistics. Always use this function when a worker changes existing
 * tasks or undoes such a change. Otherwise, the statistics would be wrong.
 */
export function setVehicleTasks(
  context: WorkerContext,
  vehicle: StoredVehicle,
  tasks?: VehicleTask[],
  failReasons: string[] = [],
): void {
  const before = vehicle.vehicle_tasks ?? [];
  vehicle.vehicle_tasks = tasks;
  for (const task of tasks ?? []) {
    const old = before.find(({task_type, created}) => task_type === task.task_type && created === task.created);
    if (old && old.state !== task.state) updateTaskStatistics(context, vehicle, task, failReasons);
  }
}

/**
 * Sets the state of the vehicle's open tasks. `next` is keyed by task type: `{battery_swap: 'closed'}`, for example,
 * closes the battery swap task.
 */
export function updateOpenTasks(
  context: WorkerContext,
  vehicle: StoredVehicle,
  next: Partial<Record<VehicleTaskType, VehicleTaskState>>,
  failReasons?: string[],
): void {
  const tasks = vehicle.vehicle_tasks?.map(task =>
    isTaskOpen(task) ? {...task, state: next[task.task_type] ?? task.state} : task,
  );
  setVehicleTasks(context, vehicle, tasks, failReasons);
}

/** Sets the vehicle's open task of this type to "in progress". If there is no such task, creates one. */
export function startTask(context: WorkerContext, vehicle: StoredVehicle, type: VehicleTaskType): void {
  if (!hasOpenTask(vehicle, type)) {
    const task = withTaskDefaults(vehicle.vehicle_id, {task_type: type, created: getNowInSeconds()});
    vehicle.vehicle_tasks = [...(vehicle.vehicle_tasks ?? []), task];
  }
  updateOpenTasks(context, vehicle, {[type]: VehicleTaskState.IN_PROGRESS});
}
