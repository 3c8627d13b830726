import {z} from 'zod';

import type {IotErrorInfo, IotLogEntry, IotStatus} from '../../src/gen/didodoVazaz/records/IotStatus';
import {serviceIotEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {answer, type Feature} from '../feature';
import {mechanics as roles} from '../mechanics';
import {refuse} from '../refuse';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {findVehicleByUuid} from './vehicles';

/** Not every code has an explanation. */
const errorInfos: IotErrorInfo[] = [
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

export const findErrorInfo = (code: number) => errorInfos.find(info => info.code === code);

const toCode = (error: number | string) => String(error).replace(/^\D+/, '');

const makeStatus = ({last_update, iot_errors: [active], charge}: StoredVehicle): IotStatus => ({
  ...(last_update && {ts: last_update}),
  iotFw: '4.2.1',
  scooterError: active === undefined ? '' : toCode(active),
  batteryLevel: charge,
});

const makeLog = ({last_update, last_location_ts, iot_errors}: StoredVehicle): IotLogEntry[] =>
  iot_errors.map(error => {
    const {code: _, ...information} = findErrorInfo(Number(toCode(error))) ?? {code: 0};
    return {
      errorKey: `E${toCode(error)}`,
      timestamp: last_update ?? last_location_ts ?? 0,
      ...('cause' in information && {information}),
    };
  });

/** What a vehicle's IoT module tells of itself. */
export const iot: Feature = {
  answers: [
    answer(serviceIotEndpoints.serviceIotGetStatus, {
      roles,
      body: z.object({vehicle_uuid: z.string()}),
      handle: ({state, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (!vehicle.iot) refuse(400, 'VEHICLE_IOT_DETACHED');
        return {
          status: vehicle.iot_status ?? makeStatus(vehicle),
          display_errors: vehicle.display_errors ?? makeLog(vehicle),
        };
      },
    }),
    answer(serviceIotEndpoints.serviceIotGetErrorsInfo, {
      roles,
      body: z.object({vehicle_uuid: z.string(), codes: z.array(z.number())}),
      handle: ({body: {codes}}) => ({data: errorInfos.filter(({code}) => codes.includes(code))}),
    }),
  ],
};
