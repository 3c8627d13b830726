import {z} from 'zod';

import {VehicleIssueTypeId} from '../../src/gen/didodoVazaz/enums/VehicleIssueTypeId';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTriageComplexity} from '../../src/gen/didodoVazaz/enums/VehicleTriageComplexity';
import type {InspectedIssue} from '../../src/gen/didodoVazaz/records/VehicleIssueReportViews';
import type {VehicleIssueSelection} from '../../src/gen/didodoVazaz/records/VehicleIssueSelection';
import {serviceEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {serviceTriageEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceTriageEndpoints';
import {throwApiError} from '../apiError';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import {
  endRepair,
  pauseRepair,
  recordFixedIssue,
  startRepair,
  toFixedIssueItem,
  unfreezeRepairs,
} from '../repairSessions';
import {workshopRoles as roles} from '../roles';
import {getIssueCatalog} from '../vehicleIssues/issueCatalog';
import {releaseVehicleFromWorker, setVehicleState} from '../vehicles/setVehicleState';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {isSameIssue, issueSelectionSchema} from './vehicleIssues';
import {findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

const {COLLECTED, WAITING_FOR_DEPLOYMENT, WAITING_FOR_SERVICE, BEING_SERVICED} = VehicleState;

/** Removes an issue from the vehicle's issues to resolve and returns it. */
function removeIssueToResolve(vehicle: StoredVehicle, selection: VehicleIssueSelection): InspectedIssue {
  const issues = vehicle.vehicle_issues_to_resolve ?? [];
  const issue = issues.find(one => isSameIssue(one, selection)) ?? throwApiError(400, 'VEHICLE_ISSUE_NOT_FOUND');
  vehicle.vehicle_issues_to_resolve = issues.filter(one => one !== issue);
  return issue;
}

const findIssueTypeName = (vehicle: StoredVehicle, typeId: VehicleIssueTypeId) =>
  getIssueCatalog(vehicle)
    .flatMap(({subcategories}) => subcategories.flatMap(({issue_types = []}) => issue_types))
    .find(({id}) => id === typeId)?.name;

const throwWrongStateError = () => throwApiError(400, 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION');

export function assertInRepair(vehicle: StoredVehicle): void {
  if (vehicle.state !== BEING_SERVICED) throwWrongStateError();
}

function getVehicleInState(state: DevState, uuid: string, ...allowed: VehicleState[]): StoredVehicle {
  const vehicle = findVehicleByUuid(state, uuid);
  return allowed.includes(vehicle.state) ? vehicle : throwWrongStateError();
}

/** Endpoints that move a vehicle through the workshop. */
export const repair: BackendFeature = {
  handlers: [
    createEndpointHandler(serviceEndpoints.serviceToWaitingForService, {
      roles,
      body,
      handle: ({state, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (vehicle.state === BEING_SERVICED) throwWrongStateError();
        releaseVehicleFromWorker(vehicle);
        setVehicleState(vehicle, WAITING_FOR_SERVICE);
      },
    }),
    createEndpointHandler(serviceEndpoints.serviceBeingServiced, {
      roles,
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = getVehicleInState(state, vehicle_uuid, WAITING_FOR_SERVICE);
        startRepair({state, user}, vehicle);
        setVehicleState(vehicle, BEING_SERVICED);
      },
    }),
    createEndpointHandler(serviceEndpoints.servicePauseRepair, {
      roles,
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = getVehicleInState(state, vehicle_uuid, BEING_SERVICED);
        pauseRepair({state, user}, vehicle);
        setVehicleState(vehicle, WAITING_FOR_SERVICE);
      },
    }),
    createEndpointHandler(serviceEndpoints.serviceToCollectedV2, {
      roles,
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = getVehicleInState(state, vehicle_uuid, BEING_SERVICED);
        endRepair({state, user}, vehicle);
        vehicle.held_by = user.id;
        vehicle.repair_history = [
          {
            created: getNowInSeconds(),
            charger_firstname: user.first_name,
            charger_lastname: user.last_name,
            external_id: user.id,
            issues: (vehicle.vehicle_resolved_issues ?? []).map(toFixedIssueItem),
          },
          ...(vehicle.repair_history ?? []),
        ];
        delete vehicle.triage;
        delete vehicle.vehicle_resolved_issues;
        delete vehicle.used_spare_part_report;
        setVehicleState(vehicle, COLLECTED);
      },
    }),
    createEndpointHandler(serviceEndpoints.serviceMarkWaitingForCharge, {
      roles,
      body: body.extend({rejected_vehicle_issues: z.array(issueSelectionSchema)}),
      handle: ({state, body: {vehicle_uuid, rejected_vehicle_issues: rejected}}) => {
        const vehicle = getVehicleInState(state, vehicle_uuid, COLLECTED, WAITING_FOR_DEPLOYMENT, WAITING_FOR_SERVICE);
        const isLeft = (issue: VehicleIssueSelection) => !rejected.some(one => isSameIssue(one, issue));
        vehicle.vehicle_issues_to_inspect = vehicle.vehicle_issues_to_inspect?.filter(isLeft);
        vehicle.vehicle_issues_to_resolve = vehicle.vehicle_issues_to_resolve?.filter(isLeft);
        delete vehicle.triage;
        unfreezeRepairs({state}, vehicle);
        releaseVehicleFromWorker(vehicle);
        setVehicleState(vehicle, WAITING_FOR_DEPLOYMENT);
      },
    }),
    createEndpointHandler(serviceEndpoints.serviceRejectIssue, {
      roles,
      body: body.extend({vehicle_issue: issueSelectionSchema}),
      handle: ({state, body: {vehicle_uuid, vehicle_issue}}) => {
        removeIssueToResolve(getVehicleInState(state, vehicle_uuid, BEING_SERVICED), vehicle_issue);
      },
    }),
    createEndpointHandler(serviceEndpoints.serviceResolveIssue, {
      roles,
      body: body.extend({
        vehicle_issue: issueSelectionSchema.extend({vehicle_issue_type_id: z.enum(VehicleIssueTypeId).optional()}),
      }),
      handle: ({state, user, body: {vehicle_uuid, vehicle_issue}}) => {
        const vehicle = getVehicleInState(state, vehicle_uuid, BEING_SERVICED);
        const issue = removeIssueToResolve(vehicle, vehicle_issue);
        const {id, first_name, last_name} = user;
        const {vehicle_issue_type_id: typeId} = vehicle_issue;
        const resolved = {
          ...issue,
          ...(typeId && {vehicle_issue_type_name: findIssueTypeName(vehicle, typeId)}),
          resolver: {id, first_name, last_name},
        };
        recordFixedIssue({state, user}, vehicle, resolved);
        vehicle.vehicle_resolved_issues = [...(vehicle.vehicle_resolved_issues ?? []), resolved];
      },
    }),
    createEndpointHandler(serviceEndpoints.serviceGetRepairHistory, {
      roles,
      handle: ({state, query}) => ({
        list: findVehicleByUuid(state, query.vehicle_uuid ?? '').repair_history ?? [],
      }),
    }),
    createEndpointHandler(serviceTriageEndpoints.serviceTriageGetOpen, {
      roles,
      body,
      handle: ({state, body: {vehicle_uuid}}) => {
        const {triage_settings, triage} = findVehicleByUuid(state, vehicle_uuid);
        return {settings: triage_settings ?? {enabled: false, options: []}, triage: triage ?? null};
      },
    }),
    createEndpointHandler(serviceTriageEndpoints.serviceTriageStart, {
      roles,
      body: body.extend({triage_complexity: z.enum(VehicleTriageComplexity)}),
      handle: ({state, body: {vehicle_uuid, triage_complexity}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        const {enabled, options = []} = vehicle.triage_settings ?? {};
        if (vehicle.triage)
          throwApiError(400, 'VEHICLE_TRIAGE_ALREADY_OPEN', {text: 'The difficulty is already assigned'});
        if (!enabled || !options.includes(triage_complexity)) {
          throwApiError(400, 'VEHICLE_TRIAGE_LEVEL_NOT_AVAILABLE', {text: 'This difficulty is not available'});
        }
        vehicle.triage = {triage_complexity};
        return {triage: vehicle.triage};
      },
    }),
  ],
};
