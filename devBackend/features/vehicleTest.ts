import {z} from 'zod';

import {VehicleHandleType} from '../../src/gen/didodoVazaz/enums/VehicleHandleType';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {serviceEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import type {DevState} from '../devState';
import {answer, type Feature} from '../feature';
import {refuse} from '../refuse';
import {unlockForTest} from '../vehicles/unlockForTest';
import {findVehicle, findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

/** Vehicles on the street and all others have operations of their own. */
function findTestable(state: DevState, uuid: string, isOnStreet: boolean) {
  const vehicle = findVehicleByUuid(state, uuid);
  if ((vehicle.state === VehicleState.OPERATIONAL) !== isOnStreet) {
    refuse(400, 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION');
  }
  return vehicle;
}

interface UnlockCall {
  state: DevState;
  body: {vehicle_uuid: string};
  later(seconds: number, change: (state: DevState) => void): void;
}

const unlock =
  (isOnStreet: boolean) =>
  ({state, later, body: {vehicle_uuid}}: UnlockCall) =>
    unlockForTest(findTestable(state, vehicle_uuid, isOnStreet), later);

const lock =
  (isOnStreet: boolean) =>
  ({state, body: {vehicle_uuid}}: Pick<UnlockCall, 'state' | 'body'>) => {
    delete findTestable(state, vehicle_uuid, isOnStreet).unlocked_for_test_until;
  };

/** Finding a vehicle by its sound, and trying it out. */
export const vehicleTest: Feature = {
  answers: [
    answer(vehicleEndpoints.vehicleRing, {
      body: z.union([z.object({vehicle_id: z.number()}), body]),
      handle: ({state, body: given}) => {
        const vehicle =
          'vehicle_id' in given
            ? findVehicle(state, {type: VehicleHandleType.ID, value: given.vehicle_id})
            : findVehicleByUuid(state, given.vehicle_uuid);
        if (!vehicle.iot) refuse(400, 'VEHICLE_IOT_DETACHED');
      },
    }),
    answer(vehicleEndpoints.vehicleUnlockForTest, {
      body: body.extend({to_park: z.boolean().optional()}),
      handle: unlock(true),
    }),
    answer(serviceEndpoints.serviceUnlockForTest, {body, handle: unlock(false)}),
    answer(vehicleEndpoints.vehicleLockAfterTest, {body, handle: lock(true)}),
    answer(serviceEndpoints.serviceLockAfterTest, {body, handle: lock(false)}),
  ],
};
