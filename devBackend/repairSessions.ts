import {ChargerActionServiceState} from '../src/gen/didodoVazaz/enums/ChargerActionServiceState';
import type {VehicleType} from '../src/gen/didodoVazaz/enums/VehicleType';
import type {FixedIssueItem} from '../src/gen/didodoVazaz/records/MechanicStatistics';
import type {SparePartReportItem} from '../src/gen/didodoVazaz/records/SparePartReportItem';
import type {InspectedIssue} from '../src/gen/didodoVazaz/records/VehicleIssueReportViews';
import {findNearestCity} from './cities';
import {getNextId} from './getNextId';
import {getNowInSeconds} from './getNowInSeconds';
import type {StoredVehicle} from './vehicles/StoredVehicle';
import type {WorkerContext} from './vehicleTasks';

/** One uninterrupted repair of a vehicle by one mechanic. Times are Unix timestamps in seconds. */
export interface RepairSession {
  service_action_id: number;
  city_id: number;
  mechanic_id: number;
  vehicle_id: number;
  vehicle_uuid: string | null;
  vehicle_type: VehicleType;
  repair_state: ChargerActionServiceState;
  /**
   * True while the repair is paused. Becomes false when a mechanic resumes the repair or the vehicle no longer needs
   * it.
   */
  is_frozen: boolean;
  session_started_ts: number;
  /** Null while the session is running. */
  session_ended_ts: number | null;
  fixed_issues: FixedIssueItem[];
  used_spare_parts: SparePartReportItem[];
  missing_spare_parts: SparePartReportItem[];
}

const {SERVICING, NOT_SERVICED, SERVICED} = ChargerActionServiceState;

export const toFixedIssueItem = (issue: InspectedIssue): FixedIssueItem => ({
  name: issue.vehicle_issue_subcategory_id,
  display_name: issue.vehicle_issue_subcategory_name,
  ...(issue.vehicle_issue_type_name && {comment: issue.vehicle_issue_type_name}),
});

const getSessionVehicleFields = ({vehicle_id, uuid, vehicle_type}: StoredVehicle) => ({
  vehicle_id,
  vehicle_uuid: uuid ?? null,
  vehicle_type,
});

/** Derives the fields of a running repair session from the vehicle that is being repaired. */
export const getRunningSessionFields = (vehicle: StoredVehicle) => ({
  ...getSessionVehicleFields(vehicle),
  repair_state: SERVICING,
  is_frozen: false,
  session_started_ts: vehicle.in_state_since_ts ?? getNowInSeconds(),
  session_ended_ts: null,
  fixed_issues: (vehicle.vehicle_resolved_issues ?? []).map(toFixedIssueItem),
  used_spare_parts: vehicle.used_spare_part_report?.items ?? [],
  missing_spare_parts: vehicle.missing_spare_part_report?.items ?? [],
});

function addRepairSession(
  {state, user}: WorkerContext,
  vehicle: StoredVehicle,
  given?: Partial<RepairSession>,
): RepairSession {
  const service_action_id = getNextId(state.repair_sessions);
  const session = {
    ...getRunningSessionFields(vehicle),
    service_action_id,
    city_id: findNearestCity(vehicle).id,
    mechanic_id: user.id,
    ...given,
  };
  state.repair_sessions[service_action_id] = session;
  return session;
}

/**
 * Returns the vehicle's running session. Creates one if there is none, because tests can put a vehicle into repair
 * directly.
 */
const getOrCreateRunningSession = (context: WorkerContext, vehicle: StoredVehicle): RepairSession =>
  Object.values(context.state.repair_sessions).find(
    ({vehicle_id, session_ended_ts}) => vehicle_id === vehicle.vehicle_id && session_ended_ts === null,
  ) ?? addRepairSession(context, vehicle);

/**
 * Marks the vehicle's repairs as no longer paused. Call this when a mechanic resumes the repair, or when the vehicle no
 * longer needs it.
 */
export function unfreezeRepairs({state}: Pick<WorkerContext, 'state'>, {vehicle_id}: StoredVehicle): void {
  for (const session of Object.values(state.repair_sessions)) {
    if (session.vehicle_id === vehicle_id) session.is_frozen = false;
  }
}

export function startRepair(context: WorkerContext, vehicle: StoredVehicle): void {
  unfreezeRepairs(context, vehicle);
  // Parts used and issues fixed so far belong to earlier sessions, so start with empty lists.
  addRepairSession(context, vehicle, {
    session_started_ts: getNowInSeconds(),
    fixed_issues: [],
    used_spare_parts: [],
    missing_spare_parts: [],
  });
}

/** Call `pauseRepair` and the functions below it before you change the vehicle, because they read its old values. */
export const pauseRepair = (context: WorkerContext, vehicle: StoredVehicle): void =>
  void Object.assign(getOrCreateRunningSession(context, vehicle), {
    repair_state: NOT_SERVICED,
    is_frozen: true,
    session_ended_ts: getNowInSeconds(),
  });

export const endRepair = (context: WorkerContext, vehicle: StoredVehicle): void =>
  void Object.assign(getOrCreateRunningSession(context, vehicle), {
    repair_state: SERVICED,
    session_ended_ts: getNowInSeconds(),
  });

export const recordFixedIssue = (context: WorkerContext, vehicle: StoredVehicle, issue: InspectedIssue): void =>
  void getOrCreateRunningSession(context, vehicle).fixed_issues.push(toFixedIssueItem(issue));

/**
 * Adds the difference between the vehicle's current spare part report and `next` to the running repair session. The
 * session can't store the whole report, because the report also contains parts from earlier sessions.
 */
export function recordSparePartChanges(
  context: WorkerContext,
  vehicle: StoredVehicle,
  list: 'used_spare_parts' | 'missing_spare_parts',
  next: SparePartReportItem[] = [],
): void {
  const session = getOrCreateRunningSession(context, vehicle);
  const report = list === 'used_spare_parts' ? vehicle.used_spare_part_report : vehicle.missing_spare_part_report;
  const before = report?.items ?? [];
  const quantityIn = (items: SparePartReportItem[], id: string) =>
    items.find(({item_id}) => item_id === id)?.quantity ?? 0;
  const parts = new Map([...session[list], ...before, ...next].map(item => [item.item_id, item]));
  session[list] = [...parts.values()]
    .map(item => {
      const change = quantityIn(next, item.item_id) - quantityIn(before, item.item_id);
      return {...item, quantity: quantityIn(session[list], item.item_id) + change};
    })
    .filter(({quantity}) => quantity > 0);
}
