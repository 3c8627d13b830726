import {z} from 'zod';

import {VehicleHandleType} from '../../src/gen/didodoVazaz/enums/VehicleHandleType';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {serviceEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {throwApiError} from '../apiError';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {unlockForTest} from '../vehicles/unlockForTest';
import {findVehicle, findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

/**
 * Returns the vehicle. The API has separate endpoints for vehicles on the street and for all others, so this throws an
 * API error if the request was sent to the wrong one.
 */
function getVehicleToTest(state: DevState, uuid: string, isOnStreet: boolean) {
  const vehicle = findVehicleByUuid(state, uuid);
  if ((vehicle.state === VehicleState.OPERATIONAL) !== isOnStreet) {
    throwApiError(400, 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION');
  }
  return vehicle;
}

interface EndpointCall {
  state: DevState;
  body: {vehicle_uuid: string};
}

const createUnlockHandler =
  (isOnStreet: boolean) =>
  ({state, body: {vehicle_uuid}}: EndpointCall) =>
    unlockForTest(getVehicleToTest(state, vehicle_uuid, isOnStreet));

const createLockHandler =
  (isOnStreet: boolean) =>
  ({state, body: {vehicle_uuid}}: EndpointCall) => {
    delete getVehicleToTest(state, vehicle_uuid, isOnStreet).unlocked_for_test_until;
  };

/** Endpoints that ring a vehicle or unlock it for a test. */
export const vehicleTest: BackendFeature = {
  handlers: [
    createEndpointHandler(vehicleEndpoints.vehicleRing, {
      body: z.union([z.object({vehicle_id: z.number()}), body]),
      handle: ({state, body: given}) => {
        const vehicle =
          'vehicle_id' in given
            ? findVehicle(state, {type: VehicleHandleType.ID, value: given.vehicle_id})
            : findVehicleByUuid(state, given.vehicle_uuid);
        if (!vehicle.iot) throwApiError(400, 'VEHICLE_IOT_DETACHED');
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleUnlockForTest, {
      body: body.extend({to_park: z.boolean().optional()}),
      handle: createUnlockHandler(true),
    }),
    createEndpointHandler(serviceEndpoints.serviceUnlockForTest, {body, handle: createUnlockHandler(false)}),
    createEndpointHandler(vehicleEndpoints.vehicleLockAfterTest, {body, handle: createLockHandler(true)}),
    createEndpointHandler(serviceEndpoints.serviceLockAfterTest, {body, handle: createLockHandler(false)}),
  ],
};
