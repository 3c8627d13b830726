import {defineEndpoint} from '../endpoint';
import type {VehicleIssueSubcategoryId} from '../enums/VehicleIssueSubcategoryId';
import type {VehicleIssueSelection} from '../records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../records/VehicleIssueToReport';

export const onStreetRepairEndpoints = {
  onStreetRepairCancel: defineEndpoint<{
    body: {vehicle_uuid: string; to_collect: boolean; vehicle_issues: VehicleIssueSelection[]};
  }>('POST', '/onStreetRepair/cancel', 'JWT', 'body'),
  onStreetRepairComplete: defineEndpoint<{
    body: {vehicle_uuid: string; vehicle_resolved_issues: (VehicleIssueSubcategoryId | null)[]};
  }>('POST', '/onStreetRepair/complete', 'JWT', 'body'),
  onStreetRepairFail: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/onStreetRepair/fail', 'JWT', 'body'),
  onStreetRepairIssueGetList: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: {issues: VehicleIssueToReport[]};
  }>('POST', '/onStreetRepair/issue/getList', 'JWT', 'body'),
  onStreetRepairStart: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/onStreetRepair/start', 'JWT', 'body'),
};
