import {endpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const deployEndpoints = {
  deployBookForDeployment: endpoint<{body: {vehicle_uuid: string}}>('POST', '/deploy/bookForDeployment', 'JWT', 'body'),
  deployCancelDeployment: endpoint<{body: UnspecifiedPayload}>('POST', '/deploy/cancelDeployment', 'JWT', 'body'),
  deployDeployed: endpoint<{
    body: {vehicle_uuid: string; is_scanned?: boolean};
  }>('POST', '/deploy/deployed', 'JWT', 'body'),
  deployEvaluateRebalanceTaskFailConditions: endpoint<{
    body: {vehicle_uuid: string; is_scanned: boolean};
    /** Keyed by condition name. True if the condition is met. */
    reply: Record<string, boolean>;
  }>('POST', '/deploy/evaluateRebalanceTaskFailConditions', 'JWT', 'body'),
  deployGetShiftStatus: endpoint('GET', '/deploy/getShiftStatus', 'JWT'),
  deployGetSpotImages: endpoint<{body: UnspecifiedPayload}>('POST', '/deploy/getSpotImages', 'JWT', 'body'),
  deployGetSpotsV2: endpoint<{body: UnspecifiedPayload}>('POST', '/deploy/getSpots/v2', 'JWT', 'body'),
  deployUnlockAndCheckForDeployment: endpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/deploy/unlockAndCheckForDeployment', 'JWT', 'body'),
};
