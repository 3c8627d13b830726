import {z} from 'zod';

import {VehicleIssueSubcategoryId} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {onStreetRepairEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/onStreetRepairEndpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {assertIssueReportAllowed, reportIssues} from '../vehicleIssues/reportIssues';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {hasOpenTask, updateOpenTasks, type WorkerContext} from '../vehicleTasks';
import {issueSelectionSchema} from './vehicleIssues';
import {findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

function assertHasOpenRepairTask(vehicle: StoredVehicle): void {
  if (!hasOpenTask(vehicle, VehicleTaskType.ON_STREET_REPAIR))
    throwApiError(400, 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION');
}

function setRepairTaskState(context: WorkerContext, vehicle: StoredVehicle, to: VehicleTaskState): void {
  assertHasOpenRepairTask(vehicle);
  updateOpenTasks(context, vehicle, {[VehicleTaskType.ON_STREET_REPAIR]: to});
}

export const onStreetRepair: BackendFeature = {
  handlers: [
    createEndpointHandler(onStreetRepairEndpoints.onStreetRepairIssueGetList, {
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
    createEndpointHandler(onStreetRepairEndpoints.onStreetRepairStart, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) =>
        setRepairTaskState({state, user}, findVehicleByUuid(state, vehicle_uuid), VehicleTaskState.IN_PROGRESS),
    }),
    createEndpointHandler(onStreetRepairEndpoints.onStreetRepairFail, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) =>
        setRepairTaskState({state, user}, findVehicleByUuid(state, vehicle_uuid), VehicleTaskState.FAILED),
    }),
    createEndpointHandler(onStreetRepairEndpoints.onStreetRepairCancel, {
      body: body.extend({to_collect: z.boolean(), vehicle_issues: z.array(issueSelectionSchema)}),
      handle: ({state, user, body: {vehicle_uuid, ...report}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        assertHasOpenRepairTask(vehicle);
        assertIssueReportAllowed(vehicle, user, report);
        setRepairTaskState({state, user}, vehicle, VehicleTaskState.FAILED);
        reportIssues({state, user}, vehicle, report);
      },
    }),
    createEndpointHandler(onStreetRepairEndpoints.onStreetRepairComplete, {
      body: body.extend({vehicle_resolved_issues: z.array(z.enum(VehicleIssueSubcategoryId).nullable())}),
      handle: ({state, user, body: {vehicle_uuid, vehicle_resolved_issues: fixed}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        setRepairTaskState({state, user}, vehicle, VehicleTaskState.CLOSED);
        const {id, first_name, last_name} = user;
        const open = vehicle.vehicle_issues_to_resolve ?? [];
        const isFixed = ({vehicle_issue_subcategory_id: part}: (typeof open)[number]) => fixed.includes(part);
        vehicle.vehicle_issues_to_resolve = open.filter(issue => !isFixed(issue));
        vehicle.vehicle_resolved_issues = [
          ...(vehicle.vehicle_resolved_issues ?? []),
          ...open.filter(isFixed).map(issue => ({...issue, resolver: {id, first_name, last_name}})),
        ];
        // Issues that still need an inspection have no subcategory, so the app reports each fixed one as null. The
        // nulls don't tell which issues were fixed, so remove as many as there are nulls, starting with the first.
        const wholeCount = fixed.filter(part => part === null).length;
        vehicle.vehicle_issues_to_inspect = vehicle.vehicle_issues_to_inspect?.slice(wholeCount);
      },
    }),
  ],
};
