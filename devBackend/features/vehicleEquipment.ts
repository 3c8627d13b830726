/*
 * Lets workers operate a vehicle's helmet lock, cable lock and AI camera. The handlers first go
 * through getVehicleWithFeature, which finds the vehicle and throws if it lacks the equipment.
 * They then change the stored vehicle directly or build a response from its id, so a refused call
 * changes nothing.
 */
import {z} from 'zod';

import {VehicleFeatureEnum} from '../../src/gen/didodoVazaz/enums/VehicleFeatureEnum';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {throwApiError} from '../apiError';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {BACKEND_ORIGIN} from '../origin';
import {findVehicleByUuid} from './vehicles';

const body = z.object({vehicle_uuid: z.string()});

interface EquipmentEndpointCall {
  state: DevState;
  body: {vehicle_uuid: string};
}

/**
 * Returns the stored vehicle itself, not a copy, so callers change the state by assigning to its
 * fields.
 */
function getVehicleWithFeature({state, body: {vehicle_uuid}}: EquipmentEndpointCall, feature: VehicleFeatureEnum) {
  const vehicle = findVehicleByUuid(state, vehicle_uuid);
  if (!vehicle.features.includes(feature)) throwApiError(400, 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION');
  return vehicle;
}

/**
 * The outer call fixes the target lock state and the inner function is the handler, so locking and
 * unlocking share the same check.
 */
const createCableLockHandler = (isLocked: boolean) => (call: EquipmentEndpointCall) => {
  getVehicleWithFeature(call, VehicleFeatureEnum.CABLE_LOCK).is_cable_locked = isLocked;
};

/** Endpoints for a vehicle's helmet, cable lock and AI camera. */
export const vehicleEquipment: BackendFeature = {
  handlers: [
    createEndpointHandler(vehicleEndpoints.vehicleHelmetUnlock, {
      body,
      handle: call => {
        const vehicle = getVehicleWithFeature(call, VehicleFeatureEnum.HELMET);
        vehicle.is_helmet_locked = false;
        // The code depends only on the vehicle id, so it is the same on each unlock. Id 24 gives
        // 190056, the remainder is 56, and padding makes it "0056"; without padding, such codes
        // would be shorter than four digits.
        return {helmet_lock_code: String((vehicle.vehicle_id * 7919) % 10_000).padStart(4, '0')};
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleHelmetLock, {
      body,
      handle: call => {
        getVehicleWithFeature(call, VehicleFeatureEnum.HELMET).is_helmet_locked = true;
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleCableLockLock, {body, handle: createCableLockHandler(true)}),
    createEndpointHandler(vehicleEndpoints.vehicleCableLockUnlock, {body, handle: createCableLockHandler(false)}),
    createEndpointHandler(vehicleEndpoints.vehicleAiModuleTakePhoto, {
      body,
      handle: call => {
        const {vehicle_id: id} = getVehicleWithFeature(call, VehicleFeatureEnum.AI_MODULE);
        // The timestamp gives photos of the same vehicle different URLs when they are taken at
        // different milliseconds.
        return {image_url: `${BACKEND_ORIGIN}/__photos/camera-of-${id}-${Date.now()}.png`};
      },
    }),
  ],
};
