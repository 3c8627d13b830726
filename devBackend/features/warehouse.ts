import {z} from 'zod';

import {TransitMode} from '../../src/gen/didodoVazaz/enums/TransitMode';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleStateEventCommentTag} from '../../src/gen/didodoVazaz/enums/VehicleStateEventCommentTag';
import type {TransitResult} from '../../src/gen/didodoVazaz/records/TransitVehicle';
import {chargerEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/chargerEndpoints';
import {transitEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/transitEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import type {DevState} from '../devState';
import {answer, type Feature} from '../feature';
import {mechanics as roles} from '../mechanics';
import {refuse} from '../refuse';
import {moveTo, takeFromWorker} from '../vehicles/moveTo';
import type {User} from './users';
import {findVehicleByUuid, hasUuid} from './vehicles';

declare module '../devState' {
  interface DevState {
    /** Whether the worker is in a warehouse, as far as these flows ask. */
    is_on_hold_flow_available: boolean;
    is_transit_flow_available: boolean;
  }
}

const body = z.object({vehicle_uuids: z.array(z.string())});
const {COLLECTED, WAITING_FOR_DEPLOYMENT, ON_HOLD, IN_TRANSIT} = VehicleState;

interface Move {
  from: VehicleState[];
  to: VehicleState;
}

const toOnHold: Move = {from: [COLLECTED, WAITING_FOR_DEPLOYMENT], to: ON_HOLD};
const fromOnHold: Move = {from: [ON_HOLD], to: COLLECTED};
const toInTransit: Move = {from: [COLLECTED], to: IN_TRANSIT};
const fromInTransit: Move = {from: [IN_TRANSIT], to: COLLECTED};

interface BatchCall {
  state: DevState;
  user: User;
  body: z.infer<typeof body>;
}

/** Moves what can be moved and tells which vehicles could not. */
function moveBatch({from, to}: Move, {state, user, body: {vehicle_uuids}}: BatchCall): string[] {
  return vehicle_uuids.filter(uuid => {
    const vehicle = Object.values(state.vehicles).find(hasUuid(uuid));
    if (!vehicle || !from.includes(vehicle.state)) return true;
    takeFromWorker(vehicle);
    if (to === COLLECTED) vehicle.held_by = user.id;
    moveTo(vehicle, to);
    return false;
  });
}

const WRONG_STATE = {code: 400, message: 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION'};

const moveInTransit = (move: Move) => (call: BatchCall) => {
  const failed = moveBatch(move, call);
  const results: TransitResult[] = call.body.vehicle_uuids.map(vehicle_uuid =>
    failed.includes(vehicle_uuid) ? {vehicle_uuid, error: WRONG_STATE} : {vehicle_uuid, moved_to_state: move.to},
  );
  return {results};
};

/** Many vehicles at once: on hold, in transit, and back. */
export const warehouse: Feature = {
  seed: () => ({is_on_hold_flow_available: true, is_transit_flow_available: true}),
  answers: [
    answer(chargerEndpoints.chargerIsOnHoldFlowAvailable, {
      roles,
      handle: ({state}) => ({result: state.is_on_hold_flow_available}),
    }),
    answer(chargerEndpoints.chargerIsTransitFlowAvailable, {
      roles,
      handle: ({state}) => ({result: state.is_transit_flow_available}),
    }),
    answer(vehicleEndpoints.vehicleToOnHoldBulk, {
      roles,
      body: body.extend({
        reason: z.object({tag: z.enum(VehicleStateEventCommentTag), comment: z.string().optional()}),
      }),
      handle: call => ({failed_vehicle_uuids: moveBatch(toOnHold, call)}),
    }),
    answer(vehicleEndpoints.vehicleFromOnHoldBulk, {
      roles,
      body,
      handle: call => ({failed_vehicle_uuids: moveBatch(fromOnHold, call)}),
    }),
    answer(transitEndpoints.transitScan, {
      roles,
      body: z.object({vehicle_uuid: z.string(), mode: z.enum(TransitMode)}),
      handle: ({state, body: {vehicle_uuid, mode}}) => {
        const {state: vehicle_state, vehicle_model} = findVehicleByUuid(state, vehicle_uuid);
        const {from} = mode === TransitMode.TO_IN_TRANSIT ? toInTransit : fromInTransit;
        if (!from.includes(vehicle_state)) refuse(WRONG_STATE.code, WRONG_STATE.message);
        return {vehicle_uuid, vehicle_model, vehicle_state};
      },
    }),
    answer(vehicleEndpoints.vehicleToInTransitBulk, {roles, body, handle: moveInTransit(toInTransit)}),
    answer(vehicleEndpoints.vehicleFromInTransitBulk, {roles, body, handle: moveInTransit(fromInTransit)}),
  ],
};
