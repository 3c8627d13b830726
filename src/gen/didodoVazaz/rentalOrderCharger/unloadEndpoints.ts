import {endpoint} from '../endpoint';
import type {FreeRecord} from '../records/freeForm';

export const unloadEndpoints = {
  unloadFinishSession: endpoint<{body: FreeRecord}>('POST', '/unload/finishSession', 'JWT', 'body'),
  unloadGetActiveSession: endpoint('GET', '/unload/getActiveSession', 'JWT'),
  unloadGetCollectedVehicles: endpoint<{query: FreeRecord}>('GET', '/unload/getCollectedVehicles', 'JWT', 'query'),
  unloadMarkArrivedVehicle: endpoint<{body: FreeRecord}>('POST', '/unload/markArrivedVehicle', 'JWT', 'body'),
  unloadStartSession: endpoint<{body: FreeRecord}>('POST', '/unload/startSession', 'JWT', 'body'),
};
