import {defineEndpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const deployEndpoints = {
  deployBookForDeployment: defineEndpoint<{body: {vehicle_uuid: string}}>(
    'POST',
    '/deploy/bookForDeployment',
    'JWT',
    'body',
  ),
  deployCancelDeployment: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/deploy/cancelDeployment', 'JWT', 'body'),
  deployDeployed: defineEndpoint<{
    body: {vehicle_uuid: string; is_scanned?: boolean};
  }>('POST', '/deploy/deployed', 'JWT', 'body'),
  deployEvaluateRebalanceTaskFailConditions: defineEndpoint<{
    body: {vehicle_uuid: string; is_scanned: boolean};
    /** Keyed by condition name. True if the condition is met. */
    reply: Record<string, boolean>;
  }>('POST', '/deploy/evaluateRebalanceTaskFailConditions', 'JWT', 'body'),
  deployGetShiftStatus: defineEndpoint('GET', '/deploy/getShiftStatus', 'JWT'),
  deployGetSpotImages: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/deploy/getSpotImages', 'JWT', 'body'),
  deployGetSpotsV2: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/deploy/getSpots/v2', 'JWT', 'body'),
  deployUnlockAndCheckForDeployment: defineEndpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/deploy/unlockAndCheckForDeployment', 'JWT', 'body'),
};
