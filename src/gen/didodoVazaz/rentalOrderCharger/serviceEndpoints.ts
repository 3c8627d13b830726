import {defineEndpoint} from '../endpoint';
import type {IssueReportContext} from '../enums/IssueReportContext';
import type {VehicleIssueTypeId} from '../enums/VehicleIssueTypeId';
import type {UnspecifiedPayload} from '../records/freeForm';
import type {RepairHistoryEntry} from '../records/RepairHistoryEntry';
import type {VehicleAndReportsState} from '../records/VehicleAndReportsState';
import type {VehicleHandle} from '../records/VehicleHandle';
import type {VehicleInspectionReport} from '../records/VehicleInspectionReport';
import type {VehicleIssueSelection} from '../records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../records/VehicleIssueToReport';

export const serviceEndpoints = {
  serviceBeingServiced: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/service/beingServiced', 'JWT', 'body'),
  serviceClearReportedProblems: defineEndpoint<{body: UnspecifiedPayload}>(
    'POST',
    '/service/clearReportedProblems',
    'JWT',
    'body',
  ),
  serviceFixProblem: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/service/fixProblem', 'JWT', 'body'),
  serviceGetFeedbacksList: defineEndpoint<{query: UnspecifiedPayload}>(
    'GET',
    '/service/getFeedbacksList',
    'JWT',
    'query',
  ),
  serviceGetRepairHistory: defineEndpoint<{
    query: {vehicle_uuid: string};
    reply: {list: RepairHistoryEntry[]};
  }>('GET', '/service/getRepairHistory', 'JWT', 'query'),
  serviceGetVehicleIssuesToReport: defineEndpoint<{
    body: {vehicle_uuid: string; report_context: IssueReportContext};
    reply: {issues: VehicleIssueToReport[]};
  }>('POST', '/service/getVehicleIssuesToReport', 'JWT', 'body'),
  serviceGetVehicleState: defineEndpoint<{
    body: {vehicle_handle: VehicleHandle; is_scanned?: boolean; inBackground?: boolean};
    reply: VehicleAndReportsState;
  }>('POST', '/service/getVehicleState', 'JWT', 'body'),
  serviceLockAfterTest: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/service/lockAfterTest', 'JWT', 'body'),
  serviceMarkWaitingForCharge: defineEndpoint<{
    body: {vehicle_uuid: string; rejected_vehicle_issues: VehicleIssueSelection[]};
  }>('POST', '/service/markWaitingForCharge', 'JWT', 'body'),
  servicePauseRepair: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/service/pauseRepair', 'JWT', 'body'),
  serviceRejectIssue: defineEndpoint<{
    body: {vehicle_uuid: string; vehicle_issue: VehicleIssueSelection & {vehicle_issue_type_id?: VehicleIssueTypeId}};
  }>('POST', '/service/rejectIssue', 'JWT', 'body'),
  serviceRemoveProblem: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/service/removeProblem', 'JWT', 'body'),
  serviceReplaceLicencePlate: defineEndpoint<{
    body: {licence_plate: string; vehicle_uuid: string};
  }>('POST', '/service/replaceLicencePlate', 'JWT', 'body'),
  serviceReportIssues: defineEndpoint<{
    body: {vehicle_uuid: string; vehicle_issues: VehicleIssueSelection[]; to_collect: boolean};
  }>('POST', '/service/reportIssues', 'JWT', 'body'),
  serviceReportProblem: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/service/reportProblem', 'JWT', 'body'),
  serviceReportProblemAndPutToWaitingForService: defineEndpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/service/reportProblemAndPutToWaitingForService', 'JWT', 'body'),
  serviceReportVehicleInspection: defineEndpoint<{
    body: VehicleInspectionReport;
  }>('POST', '/service/reportVehicleInspection', 'JWT', 'body'),
  serviceResolveIssue: defineEndpoint<{
    body: {vehicle_uuid: string; vehicle_issue: VehicleIssueSelection & {vehicle_issue_type_id?: VehicleIssueTypeId}};
  }>('POST', '/service/resolveIssue', 'JWT', 'body'),
  serviceToBeingServicedAfterDisassembled: defineEndpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/service/toBeingServicedAfterDisassembled', 'JWT', 'body'),
  serviceToCollected: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/service/toCollected', 'JWT', 'body'),
  serviceToCollectedV2: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/service/toCollectedV2', 'JWT', 'body'),
  serviceToDisassembled: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/service/toDisassembled', 'JWT', 'body'),
  serviceToWaitingForService: defineEndpoint<{
    body: {vehicle_uuid: string};
  }>('POST', '/service/toWaitingForService', 'JWT', 'body'),
  serviceToWaitingForServiceAfterService: defineEndpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/service/toWaitingForServiceAfterService', 'JWT', 'body'),
  serviceUnlockForTest: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: {unlocked_for_test_until: number};
  }>('POST', '/service/unlockForTest', 'JWT', 'body'),
};
