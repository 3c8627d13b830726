import {defineEndpoint} from '../endpoint';
import type {VehicleIssueSelection} from '../records/VehicleIssueSelection';

export const safetyCheckEndpoints = {
  safetyCheckCancel: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/safetyCheck/cancel', 'JWT', 'body'),
  safetyCheckCompleteV2: defineEndpoint<{
    body: {vehicle_uuid: string; vehicle_issues?: VehicleIssueSelection[]; to_collect?: boolean};
  }>('POST', '/safetyCheck/complete/v2', 'JWT', 'body'),
  safetyCheckLockVehicle: defineEndpoint<{body: {vehicle_uuid: string}}>(
    'POST',
    '/safetyCheck/lockVehicle',
    'JWT',
    'body',
  ),
  safetyCheckStart: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/safetyCheck/start', 'JWT', 'body'),
  safetyCheckUnlockVehicle: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: {unlocked_for_test_until: number};
  }>('POST', '/safetyCheck/unlockVehicle', 'JWT', 'body'),
};
