/*
 * Checks and stores a worker's issue report on a vehicle. The check comes first and changes
 * nothing, so a rejected report leaves no trace. Storing adds the worker as a reporter to each
 * reported category, then either collects the vehicle for that worker or makes sure that a collect
 * task is waiting.
 */
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskCriteriaName} from '../../src/gen/didodoVazaz/enums/VehicleTaskCriteriaName';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleIssueSelection} from '../../src/gen/didodoVazaz/records/VehicleIssueSelection';
import {throwApiError} from '../apiError';
import type {User} from '../features/users';
import {getNowInSeconds} from '../getNowInSeconds';
import {assertCollectAllowed, collectVehicle} from '../vehicles/collectVehicle';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {withTaskDefaults} from '../vehicles/withVehicleDefaults';
import {hasUnstartedTask, setVehicleTasks, type WorkerContext} from '../vehicleTasks';
import {getCategoryFields} from './issueCatalog';

interface IssueReport {
  to_collect: boolean;
  vehicle_issues: VehicleIssueSelection[];
}

/** Throws an API error if the report isn't allowed. Call this before storing anything. */
export function assertIssueReportAllowed(
  vehicle: StoredVehicle,
  user: User,
  {to_collect, vehicle_issues}: IssueReport,
): void {
  if (vehicle_issues.length === 0) throwApiError(400, 'VEHICLE_ISSUES_ARE_EMPTY');
  if (to_collect) assertCollectAllowed(vehicle, user);
}

/**
 * Does nothing if a collect task is already waiting or the vehicle is already collected, so
 * repeated reports don't pile up tasks.
 */
function ensureOpenCollectTask(context: WorkerContext, vehicle: StoredVehicle): void {
  if (hasUnstartedTask(vehicle, VehicleTaskType.COLLECT) || vehicle.state === VehicleState.COLLECTED) return;
  // Drops collect tasks in any other state too, so the vehicle ends up with exactly one.
  const otherTasks = (vehicle.vehicle_tasks ?? []).filter(({task_type}) => task_type !== VehicleTaskType.COLLECT);
  const collectTask = withTaskDefaults(vehicle.vehicle_id, {
    task_type: VehicleTaskType.COLLECT,
    created: getNowInSeconds(),
    open_criteria_reasons: [{criteria: VehicleTaskCriteriaName.CHARGER_REPORT}],
  });
  setVehicleTasks(context, vehicle, [...otherTasks, collectTask]);
}

/**
 * Call `assertIssueReportAllowed` first, because nothing is validated here.
 */
export function reportIssues(
  context: WorkerContext,
  vehicle: StoredVehicle,
  {to_collect, vehicle_issues}: IssueReport,
): void {
  const {id, first_name, last_name} = context.user;
  // The list is copied, and changed entries are replaced below, so other holders of the old list
  // or its entries don't see the new reporter.
  const issues = [...(vehicle.vehicle_issues_to_inspect ?? [])];
  const reporter = {id, first_name, last_name, timestamp: getNowInSeconds()};
  // The set counts each category once per report: two brake issues and one motor issue add the
  // reporter to two categories, not three. A later report by the same worker adds another reporter
  // entry.
  for (const category of new Set(vehicle_issues.map(issue => issue.vehicle_issue_category_id))) {
    const index = issues.findIndex(({vehicle_issue_category_id: known}) => known === category);
    if (index < 0) issues.push({...getCategoryFields(category), reporters: [reporter]});
    else issues[index] = {...issues[index]!, reporters: [...(issues[index]!.reporters ?? []), reporter]};
  }
  vehicle.vehicle_issues_to_inspect = issues;
  // Collecting saves fields for a later cancellation, but the issue list isn't among them.
  if (to_collect) collectVehicle(context, vehicle);
  else ensureOpenCollectTask(context, vehicle);
}
