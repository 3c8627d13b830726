import {endpoint} from '../endpoint';
import type {FreeRecord} from '../records/freeForm';

export const patrolEndpoints = {
  patrolGetStolenVehicles: endpoint('GET', '/patrol/getStolenVehicles', 'JWT'),
  patrolGetVehicleReports: endpoint<{query: FreeRecord}>('GET', '/patrol/getVehicleReports', 'JWT', 'query'),
  patrolResolveReports: endpoint<{query: FreeRecord}>('GET', '/patrol/resolveReports', 'JWT', 'query'),
};
