import {z} from 'zod';

import {TransitMode} from '../../src/gen/didodoVazaz/enums/TransitMode';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleStateEventCommentTag} from '../../src/gen/didodoVazaz/enums/VehicleStateEventCommentTag';
import type {TransitResult} from '../../src/gen/didodoVazaz/records/TransitVehicle';
import {chargerEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/chargerEndpoints';
import {transitEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/transitEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {throwApiError} from '../apiError';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {workshopRoles as roles} from '../roles';
import {releaseVehicleFromWorker, setVehicleState} from '../vehicles/setVehicleState';
import type {User} from './users';
import {createUuidMatcher, findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuids: z.array(z.string())});
const {COLLECTED, WAITING_FOR_DEPLOYMENT, ON_HOLD, IN_TRANSIT} = VehicleState;

interface VehicleStateChange {
  from: VehicleState[];
  to: VehicleState;
}

const putOnHoldChange: VehicleStateChange = {from: [COLLECTED, WAITING_FOR_DEPLOYMENT], to: ON_HOLD};
const endHoldChange: VehicleStateChange = {from: [ON_HOLD], to: COLLECTED};
const putInTransitChange: VehicleStateChange = {from: [COLLECTED], to: IN_TRANSIT};
const endTransitChange: VehicleStateChange = {from: [IN_TRANSIT], to: COLLECTED};

interface VehicleBatchEndpointCall {
  state: DevState;
  user: User;
  body: z.infer<typeof body>;
}

/** Changes the state of the vehicles. Returns the codes of the vehicles that couldn't be changed. */
function changeVehicleStates(
  {from, to}: VehicleStateChange,
  {state, user, body: {vehicle_uuids}}: VehicleBatchEndpointCall,
): string[] {
  return vehicle_uuids.filter(uuid => {
    const vehicle = Object.values(state.vehicles).find(createUuidMatcher(uuid));
    if (!vehicle || !from.includes(vehicle.state)) return true;
    releaseVehicleFromWorker(vehicle);
    if (to === COLLECTED) vehicle.held_by = user.id;
    setVehicleState(vehicle, to);
    return false;
  });
}

const wrongStateError = {code: 400, message: 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION'};

const createTransitHandler = (stateChange: VehicleStateChange) => (call: VehicleBatchEndpointCall) => {
  const failed = changeVehicleStates(stateChange, call);
  const results: TransitResult[] = call.body.vehicle_uuids.map(vehicle_uuid =>
    failed.includes(vehicle_uuid)
      ? {vehicle_uuid, error: wrongStateError}
      : {vehicle_uuid, moved_to_state: stateChange.to},
  );
  return {results};
};

/** Endpoints that put several vehicles on hold or in transit at once, or bring them back. */
export const warehouse: BackendFeature = {
  seed: () => ({is_on_hold_flow_available: true, is_transit_flow_available: true}),
  handlers: [
    createEndpointHandler(chargerEndpoints.chargerIsOnHoldFlowAvailable, {
      roles,
      handle: ({state}) => ({result: state.is_on_hold_flow_available}),
    }),
    createEndpointHandler(chargerEndpoints.chargerIsTransitFlowAvailable, {
      roles,
      handle: ({state}) => ({result: state.is_transit_flow_available}),
    }),
    createEndpointHandler(vehicleEndpoints.vehicleToOnHoldBulk, {
      roles,
      body: body.extend({
        reason: z.object({tag: z.enum(VehicleStateEventCommentTag), comment: z.string().optional()}),
      }),
      handle: call => ({failed_vehicle_uuids: changeVehicleStates(putOnHoldChange, call)}),
    }),
    createEndpointHandler(vehicleEndpoints.vehicleFromOnHoldBulk, {
      roles,
      body,
      handle: call => ({failed_vehicle_uuids: changeVehicleStates(endHoldChange, call)}),
    }),
    createEndpointHandler(transitEndpoints.transitScan, {
      roles,
      body: z.object({vehicle_uuid: z.string(), mode: z.enum(TransitMode)}),
      handle: ({state, body: {vehicle_uuid, mode}}) => {
        const {state: vehicle_state, vehicle_model} = findVehicleByUuid(state, vehicle_uuid);
        const {from} = mode === TransitMode.TO_IN_TRANSIT ? putInTransitChange : endTransitChange;
        if (!from.includes(vehicle_state)) throwApiError(wrongStateError.code, wrongStateError.message);
        return {vehicle_uuid, vehicle_model, vehicle_state};
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleToInTransitBulk, {
      roles,
      body,
      handle: createTransitHandler(putInTransitChange),
    }),
    createEndpointHandler(vehicleEndpoints.vehicleFromInTransitBulk, {
      roles,
      body,
      handle: createTransitHandler(endTransitChange),
    }),
  ],
};
