import {format} from 'date-fns/format';
import {z} from 'zod';

import {RentalCityAreaType} from '../../src/gen/didodoVazaz/enums/RentalCityAreaType';
import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import {VehicleTaskStatus} from '../../src/gen/didodoVazaz/enums/VehicleTaskStatus';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {
  ChargerStatistics,
  StatisticsSessionHistoryItem,
} from '../../src/gen/didodoVazaz/records/ChargerStatistics';
import {statisticsEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/statisticsEndpoints';
import {throwApiError} from '../apiError';
import {cities, type City, defaultCity, findCity} from '../cities';
import {createIsInsideArea} from '../createIsInsideArea';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import {makeTaskSessions} from '../makeTaskSessions';
import {assertHasRole, managerRoles} from '../roles';

/** A task that a worker has started, as shown in the statistics. Times are Unix timestamps in seconds. */
export interface TaskSession {
  task_id: number;
  city_id: number;
  charger_id: number;
  task_type: VehicleTaskType;
  task_status: VehicleTaskStatus;
  created_at: number;
  started_at: number;
  /** Null while the task is in progress, or if the time is unknown. */
  resolved_at: number | null;
  vehicle_id: number | null;
  vehicle_uuid: string;
  vehicle_model: string;
  vehicle_type: VehicleType;
  lat: number | null;
  lng: number | null;
  task_fail_reasons: {translated_reason: string}[];
}

const {COMPLETED, IN_PROGRESS, FAILED} = VehicleTaskStatus;

function withTaskSessionDefaults(task_id: number, given: Partial<TaskSession>): TaskSession {
  const now = getNowInSeconds();
  const started_at = given.started_at ?? given.resolved_at ?? now;
  return {
    task_id,
    city_id: defaultCity.id,
    charger_id: 101,
    task_type: VehicleTaskType.COLLECT,
    task_status: COMPLETED,
    created_at: started_at - 3600,
    started_at,
    resolved_at: given.task_status === IN_PROGRESS ? null : started_at,
    vehicle_id: null,
    vehicle_uuid: '100-200',
    vehicle_model: given.vehicle_type === VehicleType.EBIKE ? VehicleModel.OKAI_EBIKE : VehicleModel.ES_MAX_SWAPPABLE,
    vehicle_type: VehicleType.SCOOTER,
    ...defaultCity.center,
    task_fail_reasons: [],
    ...given,
  };
}

const getTaskSessionTimestamp = ({resolved_at, started_at}: TaskSession) => resolved_at ?? started_at;
const getTaskSessionDay = (session: TaskSession) => format(getTaskSessionTimestamp(session) * 1000, 'MM-dd-yyyy');
const roundToOneDecimal = (value: number) => Math.round(value * 10) / 10;

const taskFilterSchemas = {
  start_ts: z.number(),
  end_ts: z.number(),
  task_types: z.array(z.enum(VehicleTaskType)).optional(),
  vehicle_models: z.array(z.string()).optional(),
};
const personalTaskFilterSchemas = {...taskFilterSchemas, task_statuses: z.array(z.enum(VehicleTaskStatus))};

interface StatisticsFilters {
  start_ts: number;
  end_ts: number;
  task_types?: VehicleTaskType[];
  vehicle_models?: string[];
  task_statuses?: VehicleTaskStatus[];
}

/** Returns the city's task sessions that match the filters, newest first. */
const findTaskSessions = ({task_sessions}: DevState, city: City, query: StatisticsFilters): TaskSession[] =>
  Object.values(task_sessions)
    .filter(
      session =>
        session.city_id === city.id &&
        getTaskSessionTimestamp(session) >= query.start_ts &&
        getTaskSessionTimestamp(session) <= query.end_ts &&
        (query.task_types?.includes(session.task_type) ?? true) &&
        (query.vehicle_models?.includes(session.vehicle_model) ?? true) &&
        (query.task_statuses?.includes(session.task_status) ?? true),
    )
    .sort((one, other) => getTaskSessionTimestamp(other) - getTaskSessionTimestamp(one) || other.task_id - one.task_id);

function groupTaskSessionsBy<Key extends string>(sessions: TaskSession[], toKey: (session: TaskSession) => Key) {
  const groups = new Map<Key, TaskSession[]>();
  for (const session of sessions) groups.set(toKey(session), [...(groups.get(toKey(session)) ?? []), session]);
  return groups;
}

const countTasksWithStatus = (sessions: TaskSession[], status: VehicleTaskStatus) =>
  sessions.filter(({task_status}) => task_status === status).length;

const countTasksByStatus = (sessions: TaskSession[]) => ({
  total_tasks_completed_in_period: countTasksWithStatus(sessions, COMPLETED),
  total_tasks_in_progress_in_period: countTasksWithStatus(sessions, IN_PROGRESS),
  total_tasks_failed_in_period: countTasksWithStatus(sessions, FAILED),
});

/** Returns the sum of the hours between the first and the last task of each day. */
function countWorkedHours(sessions: TaskSession[]): number {
  const days = [...groupTaskSessionsBy(sessions, getTaskSessionDay).values()];
  return days.reduce(
    (sum, day) => sum + (getTaskSessionTimestamp(day[0]!) - getTaskSessionTimestamp(day.at(-1)!)) / 3600,
    0,
  );
}

/** Counts at least one hour of work. Otherwise, two tasks in ten minutes would result in twelve tasks per hour. */
const getTasksPerHour = (completed: number, hours: number) => roundToOneDecimal(completed / Math.max(1, hours));

const groupByTaskType = (sessions: TaskSession[]) => {
  const groups = groupTaskSessionsBy(sessions, ({task_type}) => task_type);
  return Object.values(VehicleTaskType).flatMap(type => {
    const group = groups.get(type);
    return group ? [[type, group] as const] : [];
  });
};

const toTaskHistoryItem = (session: TaskSession): StatisticsSessionHistoryItem => {
  const {task_id, task_type, task_status, task_fail_reasons, vehicle_uuid, vehicle_model} = session;
  const timestamp = task_status === IN_PROGRESS ? session.started_at : session.resolved_at;
  return {
    task_id,
    task_type,
    task_status,
    ...(timestamp && {timestamp}),
    ...(task_fail_reasons.length && {task_fail_reasons}),
    vehicle_uuid,
    vehicle_model,
  };
};

function summarizeTaskSessions(sessions: TaskSession[]) {
  const hours = countWorkedHours(sessions);
  const total_completed_tasks = countTasksWithStatus(sessions, COMPLETED);
  return {
    total_completed_tasks,
    average_task_per_hour: getTasksPerHour(total_completed_tasks, hours),
    hours_worked: roundToOneDecimal(hours),
  };
}

function getWorkerStatistics(
  state: DevState,
  city: City,
  workerId: number,
  query: StatisticsFilters,
): ChargerStatistics {
  const sessions = findTaskSessions(state, city, query).filter(({charger_id}) => charger_id === workerId);
  const counts = Object.fromEntries(
    groupByTaskType(sessions).map(([type, group]) => [type, countTasksByStatus(group)]),
  );
  return {
    summary: summarizeTaskSessions(sessions),
    per_task: counts,
    per_task_breakdown: counts,
    session_history: Object.fromEntries(
      [...groupTaskSessionsBy(sessions, getTaskSessionDay)].map(([day, group]) => [day, group.map(toTaskHistoryItem)]),
    ),
  };
}

export const statistics: BackendFeature = {
  seed: random => ({
    task_sessions: Object.fromEntries(makeTaskSessions(random).map(session => [session.task_id, session])),
  }),
  completeRecord: {
    task_sessions: (id, given, known) =>
      known ? given : withTaskSessionDefaults(Number(id), given as Partial<TaskSession>),
  },
  handlers: [
    createEndpointHandler(statisticsEndpoints.statisticsGetPersonalStatistic, {
      body: z.object(personalTaskFilterSchemas),
      handle: ({state, user, query, body}) => getWorkerStatistics(state, findCity(query), user.id, body),
    }),
    createEndpointHandler(statisticsEndpoints.statisticsGetChargerStatistic, {
      body: z.object({...personalTaskFilterSchemas, charger_id: z.number()}),
      handle: ({state, user, query, body}) => {
        if (body.charger_id !== user.id) assertHasRole(user, managerRoles);
        return getWorkerStatistics(state, findCity(query), body.charger_id, body);
      },
    }),
    createEndpointHandler(statisticsEndpoints.statisticsGetCityStatisticV2, {
      roles: managerRoles,
      body: z.object({...taskFilterSchemas, is_in_house_worker: z.boolean().optional()}),
      handle: ({state, query, body}) => {
        const city = findCity(query);
        const workers = Object.values(state.users).filter(
          ({cities, is_in_house_worker}) =>
            cities.some(({id}) => id === city.id) &&
            (body.is_in_house_worker === undefined || is_in_house_worker === body.is_in_house_worker),
        );
        const sessions = findTaskSessions(state, city, body).filter(({charger_id}) =>
          workers.some(({id}) => id === charger_id),
        );
        const all = Object.values(state.task_sessions).filter(({city_id}) => city_id === city.id);
        const performance = workers.map(({id, first_name, last_name, roles}) => {
          const own = sessions.filter(({charger_id}) => charger_id === id);
          const resolved = own.flatMap(({resolved_at}) => resolved_at ?? []);
          const moments = all.filter(({charger_id}) => charger_id === id).map(getTaskSessionTimestamp);
          return {
            id,
            first_name,
            last_name,
            charger_roles: roles,
            last_activity_timestamp: moments.length ? Math.max(...moments) : null,
            ...summarizeTaskSessions(own),
            first_task_resolved_at: resolved.at(-1) ?? null,
            last_task_resolved_at: resolved[0] ?? null,
          };
        });
        const total_completed_tasks = countTasksWithStatus(sessions, COMPLETED);
        const hours = workers.reduce(
          (sum, {id}) => sum + countWorkedHours(sessions.filter(({charger_id}) => charger_id === id)),
          0,
        );
        return {
          summary: {
            total_completed_tasks,
            average_task_per_hour: getTasksPerHour(total_completed_tasks, hours),
            total_in_progress_tasks: countTasksWithStatus(sessions, IN_PROGRESS),
            total_failed_tasks: countTasksWithStatus(sessions, FAILED),
          },
          per_task: Object.fromEntries(
            groupByTaskType(sessions).map(([type, group]) => {
              const openedBefore = group.filter(({created_at}) => created_at < body.start_ts).length;
              return [
                type,
                {
                  total_tasks: group.length,
                  ...countTasksByStatus(group),
                  total_tasks_created_in_period: group.length - openedBefore,
                  total_tasks_opened_before_period: openedBefore,
                },
              ];
            }),
          ),
          chargers_performance: performance.sort(
            (one, other) => other.total_completed_tasks - one.total_completed_tasks,
          ),
        };
      },
    }),
    createEndpointHandler(statisticsEndpoints.statisticsGetSessionDetail, {
      body: z.object({task_id: z.number()}),
      handle: ({state, body}) => {
        const session = state.task_sessions[body.task_id] ?? throwApiError(404, 'TASK_NOT_FOUND');
        const {task_type, vehicle_uuid, vehicle_type, lat, lng} = session;
        const {timestamp} = toTaskHistoryItem(session);
        const worker = state.users[session.charger_id];
        const vehicle = state.vehicles[session.vehicle_id ?? ''];
        const hasPlace = lat !== null && lng !== null;
        const area =
          hasPlace &&
          Object.values(state.city_areas).find(
            one => one.type === RentalCityAreaType.CHARGER_RESPONSIBILITY && createIsInsideArea(one)({lat, lng}),
          );
        return {
          task_type,
          ...(timestamp && {timestamp}),
          vehicle_uuid,
          vehicle_type,
          ...(hasPlace && {lat, lng}),
          ...(area && {
            charger_responsibility_area: {name: area.name, display_fill_color: area.display_style.icon_color},
          }),
          ...(worker && {charger_info: {first_name: worker.first_name, last_name: worker.last_name}}),
          city_name: cities.find(({id}) => id === session.city_id)?.name,
          vehicle_last_update_at: vehicle?.last_update,
          vehicle_last_scan_at: vehicle?.last_scanned_ts,
          vehicle_last_order_finish_at: vehicle?.last_finished_order_time,
        };
      },
    }),
    createEndpointHandler(statisticsEndpoints.statisticsGetVehicleModels, {
      handle: ({state, query}) => {
        const city = findCity(query);
        const inCity = Object.values(state.vehicles).filter(({city_name}) => city_name === city.name);
        return {models: [...new Set(inCity.map(({vehicle_model}) => vehicle_model))].sort()};
      },
    }),
  ],
};
