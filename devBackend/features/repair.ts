import {z} from 'zod';

import {ChargerType} from '../../src/gen/didodoVazaz/enums/ChargerType';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTriageComplexity} from '../../src/gen/didodoVazaz/enums/VehicleTriageComplexity';
import {serviceEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {serviceTriageEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceTriageEndpoints';
import type {DevState} from '../devState';
import {answer, type Feature} from '../feature';
import {refuse} from '../refuse';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {findVehicleByUuid} from './vehicles';

const roles = [ChargerType.ADMIN, ChargerType.WAREHOUSE_MANAGER, ChargerType.MECHANIC];
const body = z.object({vehicle_uuid: z.string()});

const {COLLECTED, WAITING_FOR_SERVICE, BEING_SERVICED} = VehicleState;

const refuseState = () => refuse(400, 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION');

function findVehicleIn(state: DevState, uuid: string, ...allowed: VehicleState[]): StoredVehicle {
  const vehicle = findVehicleByUuid(state, uuid);
  return allowed.includes(vehicle.state) ? vehicle : refuseState();
}

function moveTo(vehicle: StoredVehicle, state: VehicleState): void {
  vehicle.state = state;
  vehicle.in_state_since_ts = Math.floor(Date.now() / 1000);
}

/** Nobody has it in hands any more, and no undo brings the collect back. */
function takeFromWorker(vehicle: StoredVehicle): void {
  delete vehicle.held_by;
  delete vehicle.before_collect;
}

/** The moves of a vehicle through the workshop. */
export const repair: Feature = {
  answers: [
    answer(serviceEndpoints.serviceToWaitingForService, {
      roles,
      body,
      handle: ({state, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (vehicle.state === BEING_SERVICED) refuseState();
        takeFromWorker(vehicle);
        moveTo(vehicle, WAITING_FOR_SERVICE);
      },
    }),
    answer(serviceEndpoints.serviceBeingServiced, {
      roles,
      body,
      handle: ({state, body: {vehicle_uuid}}) =>
        moveTo(findVehicleIn(state, vehicle_uuid, WAITING_FOR_SERVICE), BEING_SERVICED),
    }),
    answer(serviceEndpoints.servicePauseRepair, {
      roles,
      body,
      handle: ({state, body: {vehicle_uuid}}) =>
        moveTo(findVehicleIn(state, vehicle_uuid, BEING_SERVICED), WAITING_FOR_SERVICE),
    }),
    answer(serviceEndpoints.serviceToCollectedV2, {
      roles,
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleIn(state, vehicle_uuid, BEING_SERVICED);
        vehicle.held_by = user.id;
        delete vehicle.triage;
        moveTo(vehicle, COLLECTED);
      },
    }),
    answer(serviceTriageEndpoints.serviceTriageGetOpen, {
      roles,
      body,
      handle: ({state, body: {vehicle_uuid}}) => {
        const {triage_settings, triage} = findVehicleByUuid(state, vehicle_uuid);
        return {settings: triage_settings ?? {enabled: false, options: []}, triage: triage ?? null};
      },
    }),
    answer(serviceTriageEndpoints.serviceTriageStart, {
      roles,
      body: body.extend({triage_complexity: z.enum(VehicleTriageComplexity)}),
      handle: ({state, body: {vehicle_uuid, triage_complexity}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        const {enabled, options = []} = vehicle.triage_settings ?? {};
        if (vehicle.triage) refuse(400, 'VEHICLE_TRIAGE_ALREADY_OPEN', {text: 'The difficulty is already assigned'});
        if (!enabled || !options.includes(triage_complexity)) {
          refuse(400, 'VEHICLE_TRIAGE_LEVEL_NOT_AVAILABLE', {text: 'This difficulty is not available'});
        }
        vehicle.triage = {triage_complexity};
        return {triage: vehicle.triage};
      },
    }),
  ],
};
