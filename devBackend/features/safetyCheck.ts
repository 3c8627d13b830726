import {z} from 'zod';

import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {safetyCheckEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/safetyCheckEndpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import {assertIssueReportAllowed, reportIssues} from '../vehicleIssues/reportIssues';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {unlockForTest} from '../vehicles/unlockForTest';
import {updateOpenTasks} from '../vehicleTasks';
import type {User} from './users';
import {issueSelectionSchema} from './vehicleIssues';
import {findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

function assertNotCheckedByOtherWorker({checked_by}: StoredVehicle, user: User): void {
  if (checked_by !== undefined && checked_by !== user.id) throwApiError(400, 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION');
}

export const safetyCheck: BackendFeature = {
  handlers: [
    createEndpointHandler(safetyCheckEndpoints.safetyCheckUnlockVehicle, {
      body,
      handle: ({state, body: {vehicle_uuid}}) => unlockForTest(findVehicleByUuid(state, vehicle_uuid)),
    }),
    createEndpointHandler(safetyCheckEndpoints.safetyCheckLockVehicle, {
      body,
      handle: ({state, body: {vehicle_uuid}}) => {
        delete findVehicleByUuid(state, vehicle_uuid).unlocked_for_test_until;
      },
    }),
    createEndpointHandler(safetyCheckEndpoints.safetyCheckStart, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        assertNotCheckedByOtherWorker(vehicle, user);
        vehicle.checked_by = user.id;
        updateOpenTasks({state, user}, vehicle, {[VehicleTaskType.SAFETY_CHECK]: VehicleTaskState.IN_PROGRESS});
      },
    }),
    createEndpointHandler(safetyCheckEndpoints.safetyCheckCancel, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        assertNotCheckedByOtherWorker(vehicle, user);
        if (vehicle.checked_by === undefined) return;
        delete vehicle.checked_by;
        updateOpenTasks({state, user}, vehicle, {[VehicleTaskType.SAFETY_CHECK]: VehicleTaskState.OPENED});
      },
    }),
    createEndpointHandler(safetyCheckEndpoints.safetyCheckCompleteV2, {
      body: body.extend({vehicle_issues: z.array(issueSelectionSchema).optional(), to_collect: z.boolean().optional()}),
      handle: ({state, user, body: {vehicle_uuid, vehicle_issues, to_collect = false}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (vehicle.checked_by !== user.id) throwApiError(400, 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION');
        const report = vehicle_issues && {vehicle_issues, to_collect};
        // Ignore `safety_check_required`, because this request completes the required safety check.
        if (report) assertIssueReportAllowed({...vehicle, safety_check_required: false}, user, report);
        delete vehicle.checked_by;
        vehicle.safety_check_required = false;
        vehicle.last_finished_safety_check_time = getNowInSeconds();
        updateOpenTasks({state, user}, vehicle, {[VehicleTaskType.SAFETY_CHECK]: VehicleTaskState.CLOSED});
        if (report) reportIssues({state, user}, vehicle, report);
        else delete vehicle.vehicle_issues_to_inspect;
      },
    }),
  ],
};
