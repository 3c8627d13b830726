import {format} from 'date-fns/format';
import {startOfToday} from 'date-fns/startOfToday';
import {z} from 'zod';

import {ChargerActionServiceState} from '../../src/gen/didodoVazaz/enums/ChargerActionServiceState';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTriageComplexity} from '../../src/gen/didodoVazaz/enums/VehicleTriageComplexity';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {
  FixedIssueItem,
  RepairSessionHistoryItem,
  StatisticsMechanic,
  StatisticsSparePartItem,
} from '../../src/gen/didodoVazaz/records/MechanicStatistics';
import type {SparePartReportItem} from '../../src/gen/didodoVazaz/records/SparePartReportItem';
import {
  mechanicStatisticsEndpoints as endpoints,
  type MechanicStatisticsListRequest,
} from '../../src/gen/didodoVazaz/rentalOrderCharger/mechanicStatisticsEndpoints';
import {throwApiError} from '../apiError';
import {defaultCity, findCity} from '../cities';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import {makeRepairSessions} from '../makeRepairSessions';
import type {RepairSession} from '../repairSessions';
import {hasRole, workshopRoles as roles} from '../roles';

const {SERVICED, FAILED, SERVICING} = ChargerActionServiceState;

function withRepairSessionDefaults(service_action_id: number, given: Partial<RepairSession>): RepairSession {
  const now = getNowInSeconds();
  return {
    service_action_id,
    city_id: defaultCity.id,
    mechanic_id: 105,
    vehicle_id: 0,
    vehicle_uuid: '100-200',
    vehicle_type: VehicleType.SCOOTER,
    repair_state: SERVICED,
    is_frozen: false,
    session_started_ts: now - 1800,
    session_ended_ts: given.repair_state === SERVICING ? null : now,
    fixed_issues: [],
    used_spare_parts: [],
    missing_spare_parts: [],
    ...given,
  };
}

const periodSchema = z.object({start_ts: z.number(), end_ts: z.number()});
const periodAndMechanicBodySchema = periodSchema.extend({mechanic_id: z.number().optional()});

const getRepairSessionTimestamp = ({session_ended_ts, session_started_ts}: RepairSession) =>
  session_ended_ts ?? session_started_ts;

/** Returns the city's repair sessions in the given period, newest first. */
const findRepairSessions = (
  state: DevState,
  query: Record<string, string>,
  {start_ts, end_ts, mechanic_id}: MechanicStatisticsListRequest,
): RepairSession[] =>
  Object.values(state.repair_sessions)
    .filter(
      session =>
        session.city_id === findCity(query).id &&
        getRepairSessionTimestamp(session) >= start_ts &&
        getRepairSessionTimestamp(session) <= end_ts &&
        (mechanic_id === undefined || session.mechanic_id === mechanic_id),
    )
    .sort(
      (one, other) =>
        getRepairSessionTimestamp(other) - getRepairSessionTimestamp(one) ||
        other.service_action_id - one.service_action_id,
    );

function getMechanicById({users}: DevState, mechanicId: number): StatisticsMechanic {
  const user = users[mechanicId];
  if (!user || !hasRole(user, roles)) throwApiError(404, 'MECHANIC_NOT_FOUND');
  return {id: user.id, first_name: user.first_name, last_name: user.last_name};
}

const sumQuantities = (items: {quantity: number}[]) => items.reduce((sum, {quantity}) => sum + quantity, 0);

const countRepairWork = (sessions: RepairSession[]) => ({
  fixed_issues: sessions.flatMap(session => session.fixed_issues).length,
  used_spare_parts: sumQuantities(sessions.flatMap(session => session.used_spare_parts)),
  logged_missing_spare_parts: sumQuantities(sessions.flatMap(session => session.missing_spare_parts)),
});

const countSessionsInStates = (sessions: RepairSession[], ...states: ChargerActionServiceState[]) =>
  sessions.filter(({repair_state}) => states.includes(repair_state)).length;

const summarizeRepairSessions = (sessions: RepairSession[]) => ({
  ...countRepairWork(sessions),
  vehicles_repaired: countSessionsInStates(sessions, SERVICED, FAILED),
  vehicles_frozen_repairs: sessions.filter(({is_frozen}) => is_frozen).length,
});

const toRepairHistoryItem = (session: RepairSession): RepairSessionHistoryItem => ({
  id: session.service_action_id,
  ...(session.vehicle_uuid && {vehicle_uuid: session.vehicle_uuid}),
  vehicle_type: session.vehicle_type,
  repair_state: session.repair_state,
  ...countRepairWork([session]),
  timestamp: getRepairSessionTimestamp(session),
});

function groupSessionsByDay(sessions: RepairSession[]) {
  const days: Record<string, RepairSessionHistoryItem[]> = {};
  for (const session of sessions)
    (days[format(getRepairSessionTimestamp(session) * 1000, 'MM-dd-yyyy')] ??= []).push(toRepairHistoryItem(session));
  return days;
}

function mergePartQuantities(parts: SparePartReportItem[]): StatisticsSparePartItem[] {
  const sums = new Map<string, StatisticsSparePartItem>();
  for (const {item_id, item_name, item_code, quantity} of parts) {
    sums.set(item_id, {item_id, item_name, item_code, quantity: quantity + (sums.get(item_id)?.quantity ?? 0)});
  }
  return [...sums.values()];
}

function mergeEqualIssues(issues: FixedIssueItem[]): FixedIssueItem[] {
  const names = [...new Set(issues.map(({name}) => name))];
  return names.map(name => {
    const same = issues.filter(issue => issue.name === name);
    const comments = new Set(same.flatMap(({comment}) => comment || []));
    return {
      name,
      display_name: same[0]!.display_name,
      quantity: same.length,
      ...(comments.size && {comment: [...comments].join(', ')}),
    };
  });
}

const countOccurrences = (keys: string[]) => {
  const counts: Record<string, number> = {};
  for (const key of keys) counts[key] = (counts[key] ?? 0) + 1;
  return counts;
};

/** Returns the `mechanic` field of a response. Only responses about a single mechanic have this field. */
const getMechanicResponseField = (state: DevState, {mechanic_id}: MechanicStatisticsListRequest) =>
  mechanic_id === undefined ? {} : {mechanic: getMechanicById(state, mechanic_id)};

const workshopVehicleStates: VehicleState[] = [VehicleState.WAITING_FOR_SERVICE, VehicleState.BEING_SERVICED];

export const mechanicStatistics: BackendFeature = {
  seed: random => ({
    repair_sessions: Object.fromEntries(
      makeRepairSessions(random).map(session => [session.service_action_id, session]),
    ),
  }),
  completeRecord: {
    repair_sessions: (id, given, known) =>
      known ? given : withRepairSessionDefaults(Number(id), given as Partial<RepairSession>),
  },
  handlers: [
    createEndpointHandler(endpoints.mechanicStatisticCity, {
      roles,
      body: periodSchema,
      handle: ({state, query, body}) => {
        const sessions = findRepairSessions(state, query, body);
        const performance = [...new Set(sessions.map(({mechanic_id}) => mechanic_id))].map(mechanicId => {
          const own = sessions.filter(({mechanic_id}) => mechanic_id === mechanicId);
          const ended = own.flatMap(({session_ended_ts}) => session_ended_ts ?? []);
          const now = getNowInSeconds();
          const seconds = own.reduce(
            (sum, {session_started_ts, session_ended_ts}) => sum + (session_ended_ts ?? now) - session_started_ts,
            0,
          );
          return {
            ...getMechanicById(state, mechanicId),
            first_task_resolved_at: ended.at(-1) ?? getRepairSessionTimestamp(own.at(-1)!),
            ...(ended[0] && {last_task_resolved_at: ended[0]}),
            hours_worked: Math.round(seconds / 360) / 10,
            vehicles_repaired: summarizeRepairSessions(own).vehicles_repaired,
          };
        });
        const lacking = sessions.filter(({missing_spare_parts}) => missing_spare_parts.length);
        return {
          summary: {
            ...summarizeRepairSessions(sessions),
            vehicles_repaired_fail_sessions: countSessionsInStates(sessions, FAILED),
            vehicles_repaired_success_sessions: countSessionsInStates(sessions, SERVICED),
            vehicles_with_missing_spare_parts: new Set(lacking.map(({vehicle_id}) => vehicle_id)).size,
          },
          mechanic_performance_list: performance.sort((one, other) => other.vehicles_repaired - one.vehicles_repaired),
        };
      },
    }),
    createEndpointHandler(endpoints.mechanicStatisticCityBacklog, {
      roles,
      body: z.object({end_ts: z.number()}),
      handle: ({state, query, body}) => {
        if (body.end_ts * 1000 < startOfToday().getTime()) return {vehicles_remain_in_service: null};
        const city = findCity(query);
        const vehicles = Object.values(state.vehicles).filter(
          vehicle => vehicle.city_name === city.name && workshopVehicleStates.includes(vehicle.state),
        );
        const complexities = vehicles.flatMap(({triage}) => triage?.triage_complexity ?? []);
        return {
          vehicles_remain_in_service: {
            total: vehicles.length,
            by_model: countOccurrences(vehicles.map(({vehicle_model}) => vehicle_model)),
            by_complexity: countOccurrences(
              Object.values(VehicleTriageComplexity).flatMap(level => complexities.filter(one => one === level)),
            ),
          },
        };
      },
    }),
    createEndpointHandler(endpoints.mechanicStatisticPersonal, {
      roles,
      body: periodSchema.extend({mechanic_id: z.number()}),
      handle: ({state, query, body}) => {
        const sessions = findRepairSessions(state, query, body);
        return {
          mechanic: getMechanicById(state, body.mechanic_id),
          summary: summarizeRepairSessions(sessions),
          session_history: groupSessionsByDay(sessions),
        };
      },
    }),
    createEndpointHandler(endpoints.mechanicStatisticRepairSession, {
      roles,
      body: z.object({service_action_id: z.number()}),
      handle: ({state, body}) => {
        const session = state.repair_sessions[body.service_action_id] ?? throwApiError(404, 'REPAIR_SESSION_NOT_FOUND');
        return {
          mechanic: getMechanicById(state, session.mechanic_id),
          session_started_ts: session.session_started_ts,
          ...(session.session_ended_ts && {session_ended_ts: session.session_ended_ts}),
          fixed_issues_list: session.fixed_issues,
          used_spare_parts_list: mergePartQuantities(session.used_spare_parts),
          missing_spare_parts_list: mergePartQuantities(session.missing_spare_parts),
        };
      },
    }),
    createEndpointHandler(endpoints.mechanicStatisticFixedIssues, {
      roles,
      body: periodAndMechanicBodySchema,
      handle: ({state, query, body}) => {
        const issues = findRepairSessions(state, query, body).flatMap(session => session.fixed_issues);
        return {...getMechanicResponseField(state, body), total: issues.length, fixed_issues: mergeEqualIssues(issues)};
      },
    }),
    createEndpointHandler(endpoints.mechanicStatisticV2UsedParts, {
      roles,
      body: periodAndMechanicBodySchema,
      handle: ({state, query, body}) => ({
        ...getMechanicResponseField(state, body),
        used_spare_parts: mergePartQuantities(
          findRepairSessions(state, query, body).flatMap(session => session.used_spare_parts),
        ),
      }),
    }),
    createEndpointHandler(endpoints.mechanicStatisticMissingParts, {
      roles,
      body: periodAndMechanicBodySchema,
      handle: ({state, query, body}) => ({
        ...getMechanicResponseField(state, body),
        missing_spare_parts: mergePartQuantities(
          findRepairSessions(state, query, body).flatMap(session => session.missing_spare_parts),
        ),
      }),
    }),
    createEndpointHandler(endpoints.mechanicStatisticFrozenRepairs, {
      roles,
      body: periodAndMechanicBodySchema,
      handle: ({state, query, body}) => ({
        ...getMechanicResponseField(state, body),
        session_history: findRepairSessions(state, query, body)
          .filter(({is_frozen}) => is_frozen)
          .map(toRepairHistoryItem),
      }),
    }),
  ],
};
