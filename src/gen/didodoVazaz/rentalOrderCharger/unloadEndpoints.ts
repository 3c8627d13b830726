import {defineEndpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const unloadEndpoints = {
  unloadFinishSession: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/unload/finishSession', 'JWT', 'body'),
  unloadGetActiveSession: defineEndpoint('GET', '/unload/getActiveSession', 'JWT'),
  unloadGetCollectedVehicles: defineEndpoint<{query: UnspecifiedPayload}>(
    'GET',
    '/unload/getCollectedVehicles',
    'JWT',
    'query',
  ),
  unloadMarkArrivedVehicle: defineEndpoint<{body: UnspecifiedPayload}>(
    'POST',
    '/unload/markArrivedVehicle',
    'JWT',
    'body',
  ),
  unloadStartSession: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/unload/startSession', 'JWT', 'body'),
};
