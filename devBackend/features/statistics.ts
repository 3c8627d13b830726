import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import {VehicleTaskStatus} from '../../src/gen/didodoVazaz/enums/VehicleTaskStatus';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {Feature} from '../feature';
import {cityList} from './cities';

/** One task that a worker took on. Times are seconds since 1970. */
interface TaskSession {
  task_id: number;
  city_id: number | null;
  charger_id: number;
  task_type: VehicleTaskType;
  task_status: VehicleTaskStatus;
  created_at: number;
  started_at: number;
  /** Not yet, or nobody knows when. */
  resolved_at: number | null;
  vehicle_id: number | null;
  vehicle_uuid: string;
  vehicle_model: string;
  vehicle_type: VehicleType;
  lat: number | null;
  lng: number | null;
  task_fail_reasons: {translated_reason: string}[];
}

declare module '../devState' {
  interface DevState {
    /** By task id. A test may give a new one in part. Handlers write here by way of `changeTasks`. */
    task_sessions: Record<string, TaskSession>;
  }
}

function completeSession(task_id: number, given: Partial<TaskSession>): TaskSession {
  const now = Math.floor(Date.now() / 1000);
  const resolved_at = given.task_status === VehicleTaskStatus.IN_PROGRESS ? null : now;
  const {centre, id: city_id} = cityList[0]!;
  const started_at = given.started_at ?? given.resolved_at ?? now;
  return {
    task_id,
    city_id,
    charger_id: 101,
    task_type: VehicleTaskType.COLLECT,
    task_status: VehicleTaskStatus.COMPLETED,
    created_at: started_at - 3600,
    started_at,
    resolved_at,
    vehicle_id: null,
    vehicle_uuid: '100-200',
    vehicle_model: given.vehicle_type === VehicleType.EBIKE ? VehicleModel.OKAI_EBIKE : VehicleModel.ES_MAX_SWAPPABLE,
    vehicle_type: VehicleType.SCOOTER,
    ...centre,
    task_fail_reasons: [],
    ...given,
  };
}

export const statistics: Feature = {
  seed: () => ({task_sessions: {}}),
  completePatch: (patch, state) => {
    if (!patch.task_sessions) return patch;
    const completed = Object.entries(patch.task_sessions).map(([id, given]) => [
      id,
      given && !state.task_sessions?.[id] ? completeSession(Number(id), given as Partial<TaskSession>) : given,
    ]);
    return {...patch, task_sessions: Object.fromEntries(completed)};
  },
};
