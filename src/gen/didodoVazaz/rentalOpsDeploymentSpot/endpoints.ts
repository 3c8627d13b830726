import {endpoint} from '../endpoint';
import type {EntityId, FreeRecord} from '../records/freeForm';

export const endpoints = {
  deploymentSpotBlockSpotAsOccupied: endpoint<{
    body: {spot_id: EntityId};
  }>('POST', '/deploymentSpot/blockSpotAsOccupied', 'JWT', 'body'),
  deploymentSpotGetSpotImages: endpoint<{
    body: {spot_id: EntityId};
  }>('POST', '/deploymentSpot/getSpotImages', 'JWT', 'body'),
  deploymentSpotGetSpots: endpoint<{
    body: {filters?: FreeRecord; request_cluster_info: boolean};
  }>('POST', '/deploymentSpot/getSpots', 'JWT', 'body'),
  deploymentSpotLockSpotForCharger: endpoint<{
    body: {spot_id: EntityId};
  }>('POST', '/deploymentSpot/lockSpotForCharger', 'JWT', 'body'),
  deploymentSpotUnlockSpotForCharger: endpoint<{
    body: {spot_id: EntityId};
  }>('POST', '/deploymentSpot/unlockSpotForCharger', 'JWT', 'body'),
};
