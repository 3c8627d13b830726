import {z} from 'zod';

import type {IotErrorInfo, IotLogEntry, IotStatus} from '../../src/gen/didodoVazaz/records/IotStatus';
import {serviceIotEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {workshopRoles as roles} from '../roles';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {findVehicleByUuid} from './vehicles';

/**
 * Explanations for some error codes. Other codes have no explanation on purpose, because the app must handle both
 * cases.
 */
const iotErrorInfoList: IotErrorInfo[] = [
  {
    code: 12,
    description: 'The brake lever reports a position it cannot have',
    cause: 'The sensor in the lever is wet or its wire is broken',
    solution: 'Dry the lever and test it. If the error comes back, replace the lever.',
  },
  {
    code: 21,
    description: 'The controller gets too hot',
    cause: 'The vehicle was overloaded, or the heat pad has come loose',
    solution: 'Let it cool down and check the heat pad.',
  },
];

export const findIotErrorInfo = (code: number) => iotErrorInfoList.find(info => info.code === code);

const toIotErrorCode = (error: number | string) => String(error).replace(/^\D+/, '');

const makeIotStatus = ({last_update, iot_errors: [active], charge}: StoredVehicle): IotStatus => ({
  ...(last_update && {ts: last_update}),
  iotFw: '4.2.1',
  scooterError: active === undefined ? '' : toIotErrorCode(active),
  batteryLevel: charge,
});

const makeIotErrorLog = ({last_update, last_location_ts, iot_errors}: StoredVehicle): IotLogEntry[] =>
  iot_errors.map(error => {
    const {code: _, ...information} = findIotErrorInfo(Number(toIotErrorCode(error))) ?? {code: 0};
    return {
      errorKey: `E${toIotErrorCode(error)}`,
      timestamp: last_update ?? last_location_ts ?? 0,
      ...('cause' in information && {information}),
    };
  });

/** Endpoints for the status and errors of a vehicle's IoT module. */
export const iot: BackendFeature = {
  handlers: [
    createEndpointHandler(serviceIotEndpoints.serviceIotGetStatus, {
      roles,
      body: z.object({vehicle_uuid: z.string()}),
      handle: ({state, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (!vehicle.iot) throwApiError(400, 'VEHICLE_IOT_DETACHED');
        return {
          status: vehicle.iot_status ?? makeIotStatus(vehicle),
          display_errors: vehicle.display_errors ?? makeIotErrorLog(vehicle),
        };
      },
    }),
    createEndpointHandler(serviceIotEndpoints.serviceIotGetErrorsInfo, {
      roles,
      body: z.object({vehicle_uuid: z.string(), codes: z.array(z.number())}),
      handle: ({body: {codes}}) => ({data: iotErrorInfoList.filter(({code}) => codes.includes(code))}),
    }),
  ],
};
