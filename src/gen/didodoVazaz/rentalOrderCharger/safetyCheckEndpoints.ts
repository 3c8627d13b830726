import {endpoint} from '../endpoint';
import type {VehicleIssueSelection} from '../records/VehicleIssueSelection';

export const safetyCheckEndpoints = {
  safetyCheckCancel: endpoint<{body: {vehicle_uuid: string}}>('POST', '/safetyCheck/cancel', 'JWT', 'body'),
  safetyCheckCompleteV2: endpoint<{
    body: {vehicle_uuid: string; vehicle_issues?: VehicleIssueSelection[]; to_collect?: boolean};
  }>('POST', '/safetyCheck/complete/v2', 'JWT', 'body'),
  safetyCheckLockVehicle: endpoint<{body: {vehicle_uuid: string}}>('POST', '/safetyCheck/lockVehicle', 'JWT', 'body'),
  safetyCheckStart: endpoint<{body: {vehicle_uuid: string}}>('POST', '/safetyCheck/start', 'JWT', 'body'),
  safetyCheckUnlockVehicle: endpoint<{
    body: {vehicle_uuid: string};
    reply: {unlocked_for_test_until: number};
  }>('POST', '/safetyCheck/unlockVehicle', 'JWT', 'body'),
};
