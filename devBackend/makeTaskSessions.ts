import {startOfDay} from 'date-fns/startOfDay';
import {subDays} from 'date-fns/subDays';

import {VehicleTaskStatus} from '../src/gen/didodoVazaz/enums/VehicleTaskStatus';
import {VehicleTaskType} from '../src/gen/didodoVazaz/enums/VehicleTaskType';
import {defaultCity} from './cities';
import type {TaskSession} from './features/statistics';
import {getNowInSeconds} from './getNowInSeconds';
import {SeededRandom} from './seededRandom';
import {makeVehicles} from './vehicles/makeVehicles';

const SECONDS_PER_HOUR = 3600;
const busyWorkerIds = [101, 102, 103, 105, 109, 110];
const IDLE_WORKER_ID = 107;
const taskTypes = Object.values(VehicleTaskType);
const sampleTaskFailureReasons = ['Battery still low', 'Outside the deployment spot', 'Battery hatch left open'];

/** Creates sample task sessions for the last three weeks. */
export function makeTaskSessions(random: SeededRandom): TaskSession[] {
  const now = getNowInSeconds();
  // Use the same seed as the `vehicles` feature. Otherwise, the sessions would refer to vehicles that don't exist.
  const fleet = makeVehicles(new SeededRandom('vehicles'), defaultCity, 60).filter(({uuid}) => uuid);
  const sessions: TaskSession[] = [];

  const add = (charger_id: number, resolved_at: number, given: Partial<TaskSession> = {}) => {
    const {vehicle_id, uuid, vehicle_model, vehicle_type} = random.pick(fleet);
    const isFailed = random.next() < 0.12;
    sessions.push({
      task_id: sessions.length + 1,
      city_id: defaultCity.id,
      charger_id,
      task_type: random.pick(taskTypes),
      task_status: isFailed ? VehicleTaskStatus.FAILED : VehicleTaskStatus.COMPLETED,
      created_at: resolved_at - random.integer(1, 30 * SECONDS_PER_HOUR),
      started_at: resolved_at - random.integer(300, 1500),
      resolved_at,
      vehicle_id,
      vehicle_uuid: uuid ?? '',
      vehicle_model,
      vehicle_type,
      ...random.pickPositionNear(defaultCity.center, 2500),
      task_fail_reasons: isFailed
        ? sampleTaskFailureReasons.slice(random.integer(0, 2)).map(translated_reason => ({translated_reason}))
        : [],
      ...given,
    });
  };

  for (const worker of busyWorkerIds) {
    for (let daysAgo = 20; daysAgo >= 0; daysAgo--) {
      const midnight = startOfDay(subDays(now * 1000, daysAgo)).getTime() / 1000;
      // Start today's first session five hours ago instead of in the morning. Otherwise, a backend that is started
      // early in the day would have no sessions for today.
      let moment = daysAgo
        ? midnight + random.integer(7 * SECONDS_PER_HOUR, 10 * SECONDS_PER_HOUR)
        : Math.max(midnight, now - 5 * SECONDS_PER_HOUR);
      const count = daysAgo % 7 === 6 ? 0 : random.integer(2, 7);
      for (let index = 0; index < count && moment < now; index++) {
        add(worker, moment);
        moment += random.integer(600, 4200);
      }
    }
    add(worker, now - 900, {task_status: VehicleTaskStatus.IN_PROGRESS, resolved_at: null, task_fail_reasons: []});
  }
  add(101, now - 1800, {lat: null, lng: null});
  add(101, now - 2400, {resolved_at: null, task_status: VehicleTaskStatus.COMPLETED, task_fail_reasons: []});
  add(IDLE_WORKER_ID, now - 66 * 24 * SECONDS_PER_HOUR);
  return sessions;
}
