import {defineEndpoint} from '../endpoint';
import type {VehicleType} from '../enums/VehicleType';
import type {DeploymentSpotBlock, DeploymentSpotList} from '../records/DeploymentSpot';

export const endpoints = {
  deploymentSpotBlockSpotAsOccupied: defineEndpoint<{
    body: {spot_id: number};
  }>('POST', '/deploymentSpot/blockSpotAsOccupied', 'JWT', 'body'),
  deploymentSpotGetSpotImages: defineEndpoint<{
    body: {spot_id: number};
    reply: {images: string[]};
  }>('POST', '/deploymentSpot/getSpotImages', 'JWT', 'body'),
  deploymentSpotGetSpots: defineEndpoint<{
    body: {filters?: {vehicle_types?: VehicleType[]}; request_cluster_info: boolean};
    reply: DeploymentSpotList;
  }>('POST', '/deploymentSpot/getSpots', 'JWT', 'body'),
  deploymentSpotLockSpotForCharger: defineEndpoint<{
    body: {spot_id: number};
    reply: {spot_block: DeploymentSpotBlock};
  }>('POST', '/deploymentSpot/lockSpotForCharger', 'JWT', 'body'),
  deploymentSpotUnlockSpotForCharger: defineEndpoint<{
    body: {spot_id: number};
  }>('POST', '/deploymentSpot/unlockSpotForCharger', 'JWT', 'body'),
};
