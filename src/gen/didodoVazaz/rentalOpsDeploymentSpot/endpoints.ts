import {endpoint} from '../endpoint';
import type {VehicleType} from '../enums/VehicleType';
import type {DeploymentSpotBlock, DeploymentSpotList} from '../records/DeploymentSpot';

export const endpoints = {
  deploymentSpotBlockSpotAsOccupied: endpoint<{
    body: {spot_id: number};
  }>('POST', '/deploymentSpot/blockSpotAsOccupied', 'JWT', 'body'),
  deploymentSpotGetSpotImages: endpoint<{
    body: {spot_id: number};
    reply: {images: string[]};
  }>('POST', '/deploymentSpot/getSpotImages', 'JWT', 'body'),
  deploymentSpotGetSpots: endpoint<{
    body: {filters?: {vehicle_types?: VehicleType[]}; request_cluster_info: boolean};
    reply: DeploymentSpotList;
  }>('POST', '/deploymentSpot/getSpots', 'JWT', 'body'),
  deploymentSpotLockSpotForCharger: endpoint<{
    body: {spot_id: number};
    reply: {spot_block: DeploymentSpotBlock};
  }>('POST', '/deploymentSpot/lockSpotForCharger', 'JWT', 'body'),
  deploymentSpotUnlockSpotForCharger: endpoint<{
    body: {spot_id: number};
  }>('POST', '/deploymentSpot/unlockSpotForCharger', 'JWT', 'body'),
};
