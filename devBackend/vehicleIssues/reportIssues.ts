import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskCriteriaName} from '../../src/gen/didodoVazaz/enums/VehicleTaskCriteriaName';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleIssueSelection} from '../../src/gen/didodoVazaz/records/VehicleIssueSelection';
import {type Deed, setTasks} from '../changeTasks';
import type {User} from '../features/users';
import {refuse} from '../refuse';
import {collectVehicle, refuseCollect} from '../vehicles/collectVehicle';
import {completeTask} from '../vehicles/completeVehicle';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {nameCategory} from './catalogue';

interface Report {
  to_collect: boolean;
  vehicle_issues: VehicleIssueSelection[];
}

/** Refuses before anything is stored. */
export function refuseReport(vehicle: StoredVehicle, user: User, {to_collect, vehicle_issues}: Report): void {
  if (vehicle_issues.length === 0) refuse(400, 'VEHICLE_ISSUES_ARE_EMPTY');
  if (to_collect) refuseCollect(vehicle, user);
}

function openCollectTask(deed: Deed, vehicle: StoredVehicle): void {
  const tasks = vehicle.vehicle_tasks ?? [];
  const isOpen = tasks.some(
    ({task_type, state}) => task_type === VehicleTaskType.COLLECT && state === VehicleTaskState.OPENED,
  );
  if (isOpen || vehicle.state === VehicleState.COLLECTED) return;
  const reason = {criteria: VehicleTaskCriteriaName.CHARGER_REPORT};
  const now = Math.floor(Date.now() / 1000);
  setTasks(deed, vehicle, [
    ...tasks.filter(({task_type}) => task_type !== VehicleTaskType.COLLECT),
    completeTask(vehicle.vehicle_id, {created: now, open_criteria_reasons: [reason]}),
  ]);
}

export function reportIssues(deed: Deed, vehicle: StoredVehicle, {to_collect, vehicle_issues}: Report): void {
  const {id, first_name, last_name} = deed.user;
  const issues = [...(vehicle.vehicle_issues_to_inspect ?? [])];
  const reporter = {id, first_name, last_name, timestamp: Math.floor(Date.now() / 1000)};
  for (const category of new Set(vehicle_issues.map(issue => issue.vehicle_issue_category_id))) {
    const index = issues.findIndex(({vehicle_issue_category_id: known}) => known === category);
    if (index < 0) issues.push({...nameCategory(category), reporters: [reporter]});
    else issues[index] = {...issues[index]!, reporters: [...issues[index]!.reporters, reporter]};
  }
  vehicle.vehicle_issues_to_inspect = issues;
  if (to_collect) collectVehicle(deed, vehicle);
  else openCollectTask(deed, vehicle);
}
