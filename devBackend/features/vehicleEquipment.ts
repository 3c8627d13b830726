import {z} from 'zod';

import {VehicleFeatureEnum} from '../../src/gen/didodoVazaz/enums/VehicleFeatureEnum';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import type {DevState} from '../devState';
import {answer, type Feature} from '../feature';
import {ORIGIN} from '../origin';
import {refuse} from '../refuse';
import {findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

interface EquipmentCall {
  state: DevState;
  body: {vehicle_uuid: string};
}

function findEquipped({state, body: {vehicle_uuid}}: EquipmentCall, feature: VehicleFeatureEnum) {
  const vehicle = findVehicleByUuid(state, vehicle_uuid);
  if (!vehicle.features.includes(feature)) refuse(400, 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION');
  return vehicle;
}

const moveCable = (isLocked: boolean) => (call: EquipmentCall) => {
  findEquipped(call, VehicleFeatureEnum.CABLE_LOCK).is_cable_locked = isLocked;
};

/** What a vehicle carries and what opens from afar. */
export const vehicleEquipment: Feature = {
  answers: [
    answer(vehicleEndpoints.vehicleHelmetUnlock, {
      body,
      handle: call => {
        const vehicle = findEquipped(call, VehicleFeatureEnum.HELMET);
        vehicle.is_helmet_locked = false;
        return {helmet_lock_code: String((vehicle.vehicle_id * 7919) % 10_000).padStart(4, '0')};
      },
    }),
    answer(vehicleEndpoints.vehicleHelmetLock, {
      body,
      handle: call => {
        findEquipped(call, VehicleFeatureEnum.HELMET).is_helmet_locked = true;
      },
    }),
    answer(vehicleEndpoints.vehicleCableLockLock, {body, handle: moveCable(true)}),
    answer(vehicleEndpoints.vehicleCableLockUnlock, {body, handle: moveCable(false)}),
    answer(vehicleEndpoints.vehicleAiModuleTakePhoto, {
      body,
      handle: call => {
        const {vehicle_id: id} = findEquipped(call, VehicleFeatureEnum.AI_MODULE);
        return {image_url: `${ORIGIN}/__photos/camera-of-${id}-${Date.now()}.png`};
      },
    }),
  ],
};
