import {endpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const collectEndpoints = {
  collectCancel: endpoint<{body: {vehicle_uuid: string}}>('POST', '/collect/cancel', 'JWT', 'body'),
  collectCharge: endpoint<{body: UnspecifiedPayload}>('POST', '/collect/charge', 'JWT', 'body'),
  collectCollect: endpoint<{body: {vehicle_uuid: string}}>('POST', '/collect/collect', 'JWT', 'body'),
};
