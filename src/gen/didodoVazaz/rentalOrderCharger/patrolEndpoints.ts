import {defineEndpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const patrolEndpoints = {
  patrolGetStolenVehicles: defineEndpoint('GET', '/patrol/getStolenVehicles', 'JWT'),
  patrolGetVehicleReports: defineEndpoint<{query: UnspecifiedPayload}>(
    'GET',
    '/patrol/getVehicleReports',
    'JWT',
    'query',
  ),
  patrolResolveReports: defineEndpoint<{query: UnspecifiedPayload}>('GET', '/patrol/resolveReports', 'JWT', 'query'),
};
