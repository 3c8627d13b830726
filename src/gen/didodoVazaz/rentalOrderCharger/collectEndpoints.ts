import {defineEndpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const collectEndpoints = {
  collectCancel: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/collect/cancel', 'JWT', 'body'),
  collectCharge: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/collect/charge', 'JWT', 'body'),
  collectCollect: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/collect/collect', 'JWT', 'body'),
};
