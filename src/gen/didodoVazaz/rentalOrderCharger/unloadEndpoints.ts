import {endpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const unloadEndpoints = {
  unloadFinishSession: endpoint<{body: UnspecifiedPayload}>('POST', '/unload/finishSession', 'JWT', 'body'),
  unloadGetActiveSession: endpoint('GET', '/unload/getActiveSession', 'JWT'),
  unloadGetCollectedVehicles: endpoint<{query: UnspecifiedPayload}>(
    'GET',
    '/unload/getCollectedVehicles',
    'JWT',
    'query',
  ),
  unloadMarkArrivedVehicle: endpoint<{body: UnspecifiedPayload}>('POST', '/unload/markArrivedVehicle', 'JWT', 'body'),
  unloadStartSession: endpoint<{body: UnspecifiedPayload}>('POST', '/unload/startSession', 'JWT', 'body'),
};
