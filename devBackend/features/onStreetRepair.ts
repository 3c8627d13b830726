import {z} from 'zod';

import {VehicleIssueSubcategoryId} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {onStreetRepairEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/onStreetRepairEndpoints';
import {changeTasks, type Deed} from '../changeTasks';
import {answer, type Feature} from '../feature';
import {refuse} from '../refuse';
import {refuseReport, reportIssues} from '../vehicleIssues/reportIssues';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {issueSelection} from './vehicleIssues';
import {findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});
const openStates: VehicleTaskState[] = [VehicleTaskState.OPENED, VehicleTaskState.IN_PROGRESS];

const isOpenRepair = ({task_type, state}: {task_type: VehicleTaskType; state: VehicleTaskState}) =>
  task_type === VehicleTaskType.ON_STREET_REPAIR && openStates.includes(state);

function refuseRepair({vehicle_tasks}: StoredVehicle): void {
  if (!vehicle_tasks?.some(isOpenRepair)) refuse(400, 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION');
}

function moveRepair(deed: Deed, vehicle: StoredVehicle, to: VehicleTaskState): void {
  refuseRepair(vehicle);
  changeTasks(deed, vehicle, {[VehicleTaskType.ON_STREET_REPAIR]: to});
}

export const onStreetRepair: Feature = {
  answers: [
    answer(onStreetRepairEndpoints.onStreetRepairIssueGetList, {
      body,
      handle: ({state, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        return {
          issues: [
            ...(vehicle.vehicle_issues_to_inspect ?? []).map(
              ({vehicle_issue_category_id, vehicle_issue_category_name}) => ({
                vehicle_issue_category_id,
                vehicle_issue_category_name,
                vehicle_issue_subcategory_id: null,
              }),
            ),
            ...(vehicle.vehicle_issues_to_resolve ?? []),
          ],
        };
      },
    }),
    answer(onStreetRepairEndpoints.onStreetRepairStart, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) =>
        moveRepair({state, user}, findVehicleByUuid(state, vehicle_uuid), VehicleTaskState.IN_PROGRESS),
    }),
    answer(onStreetRepairEndpoints.onStreetRepairFail, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) =>
        moveRepair({state, user}, findVehicleByUuid(state, vehicle_uuid), VehicleTaskState.FAILED),
    }),
    answer(onStreetRepairEndpoints.onStreetRepairCancel, {
      body: body.extend({to_collect: z.boolean(), vehicle_issues: z.array(issueSelection)}),
      handle: ({state, user, body: {vehicle_uuid, ...report}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        refuseRepair(vehicle);
        refuseReport(vehicle, user, report);
        moveRepair({state, user}, vehicle, VehicleTaskState.FAILED);
        reportIssues({state, user}, vehicle, report);
      },
    }),
    answer(onStreetRepairEndpoints.onStreetRepairComplete, {
      body: body.extend({vehicle_resolved_issues: z.array(z.enum(VehicleIssueSubcategoryId).nullable())}),
      handle: ({state, user, body: {vehicle_uuid, vehicle_resolved_issues: fixed}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        moveRepair({state, user}, vehicle, VehicleTaskState.CLOSED);
        const {id, first_name, last_name} = user;
        const open = vehicle.vehicle_issues_to_resolve ?? [];
        const isFixed = ({vehicle_issue_subcategory_id: part}: (typeof open)[number]) => fixed.includes(part);
        vehicle.vehicle_issues_to_resolve = open.filter(issue => !isFixed(issue));
        vehicle.vehicle_resolved_issues = [
          ...(vehicle.vehicle_resolved_issues ?? []),
          ...open.filter(isFixed).map(issue => ({...issue, resolver: {id, first_name, last_name}})),
        ];
        // An issue without a part has no name here: as many as were fixed leave, the oldest first.
        const wholeCount = fixed.filter(part => part === null).length;
        vehicle.vehicle_issues_to_inspect = vehicle.vehicle_issues_to_inspect?.slice(wholeCount);
      },
    }),
  ],
};
