import {defineEndpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';
import type {IotErrorInfo, IotLogEntry, IotStatus} from '../records/IotStatus';

export const serviceIotEndpoints = {
  serviceIotAttach: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/service/iot/attach', 'JWT', 'body'),
  serviceIotDetach: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/service/iot/detach', 'JWT', 'body'),
  serviceIotDetachAndSetBroken: defineEndpoint<{body: UnspecifiedPayload}>(
    'POST',
    '/service/iot/detachAndSetBroken',
    'JWT',
    'body',
  ),
  serviceIotGetErrorsInfo: defineEndpoint<{
    body: {vehicle_uuid: string; codes: number[]};
    reply: {data: IotErrorInfo[]};
  }>('POST', '/service/iot/getErrorsInfo', 'JWT', 'body'),
  serviceIotGetStatus: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: {status: IotStatus; display_errors?: IotLogEntry[] | null};
  }>('POST', '/service/iot/getStatus', 'JWT', 'body'),
};
