import {endpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const patrolEndpoints = {
  patrolGetStolenVehicles: endpoint('GET', '/patrol/getStolenVehicles', 'JWT'),
  patrolGetVehicleReports: endpoint<{query: UnspecifiedPayload}>('GET', '/patrol/getVehicleReports', 'JWT', 'query'),
  patrolResolveReports: endpoint<{query: UnspecifiedPayload}>('GET', '/patrol/resolveReports', 'JWT', 'query'),
};
