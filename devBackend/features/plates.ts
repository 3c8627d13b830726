import {z} from 'zod';

import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {serviceEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {throwApiError} from '../apiError';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import {workshopRoles as roles} from '../roles';
import {updateOpenTasks} from '../vehicleTasks';
import {createUuidMatcher, findVehicle, findVehicleByUuid} from './vehicles';

/** Keyed by the text that the app reads when it scans a license plate's label. */
const licensePlateByLabel: Record<string, string> = {
  QR77: 'AB12',
  ...Object.fromEntries(Array.from({length: 9}, (_, index) => [`PLATE-${index + 1}`, `KTM 90${index + 1}`])),
};

const body = z.object({licence_plate: z.string(), vehicle_uuid: z.string()});

function replaceLicensePlate(state: DevState, {licence_plate, vehicle_uuid}: z.infer<typeof body>) {
  const vehicle = findVehicleByUuid(state, vehicle_uuid);
  const isTaken = Object.values(state.vehicles).some(
    other => other !== vehicle && other.city_name === vehicle.city_name && other.licence_plate === licence_plate,
  );
  if (isTaken) throwApiError(400, 'VEHICLE_LICENSE_PLATE_NOT_UNIQUE');
  vehicle.licence_plate = licence_plate;
  vehicle.last_licence_plate_replacement_time = getNowInSeconds();
  return vehicle;
}

/** Endpoints that assign new codes and license plates to vehicles. */
export const plates: BackendFeature = {
  handlers: [
    createEndpointHandler(vehicleEndpoints.vehicleUpdate, {
      roles,
      body: z.object({vehicle_id: z.number(), vehicle_uuid: z.string().regex(/^\d{3}-?\d{3}$/)}),
      handle: ({state, body: {vehicle_id, vehicle_uuid}}) => {
        const vehicle = findVehicle(state, {type: 'id', value: vehicle_id});
        if (Object.values(state.vehicles).some(other => other !== vehicle && createUuidMatcher(vehicle_uuid)(other))) {
          throwApiError(400, 'VEHICLE_UUID_ATTACHED_TO_ANOTHER_VEHICLE');
        }
        vehicle.uuid = vehicle_uuid;
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleParseLicencePlate, {
      body,
      handle: ({state, body: {licence_plate: label, vehicle_uuid}}) => {
        findVehicleByUuid(state, vehicle_uuid);
        return {
          licence_plate: licensePlateByLabel[label] ?? throwApiError(400, 'INVALID_LICENCE_PLATE_NUMBER_FORMAT'),
        };
      },
    }),
    createEndpointHandler(serviceEndpoints.serviceReplaceLicencePlate, {
      roles,
      body,
      handle: ({state, body: plate}) => {
        replaceLicensePlate(state, plate);
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleReplaceLicencePlate, {
      body,
      handle: ({state, user, body: plate}) =>
        updateOpenTasks({state, user}, replaceLicensePlate(state, plate), {
          licence_plate_replacement: VehicleTaskState.CLOSED,
        }),
    }),
  ],
};
