import type {FileReference} from '../../../platform/createFormData.types';
import {defineEndpoint} from '../endpoint';
import type {BatteryIssueType} from '../enums/BatteryIssueType';
import type {
  BatteryDetailsRecord,
  BatteryIssueListItem,
  BatteryOption,
  BatterySummaryRecord,
  BatteryToChange,
  BatteryToRecycle,
  BatteryToService,
  FailedBattery,
  ServicedBattery,
} from '../records/Battery';
import type {BatteryReport, BatteryReportPair} from '../records/BatteryReport';
import type {OpenUsedSparePartsReport, SparePart} from '../records/SparePart';
import type {SparePartReportItem} from '../records/SparePartReportItem';

export const endpoints = {
  rentalBatteryGetIssuesList: defineEndpoint<{
    body: {battery_id: string};
    reply: {issues: BatteryIssueListItem[]};
  }>('POST', '/rentalBattery/getIssuesList', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateGetBatteryRecycleReasons: defineEndpoint<{
    reply: {reasons: BatteryOption[]};
  }>('POST', '/rentalBatteryInventory/batteryState/getBatteryRecycleReasons', 'JWT'),
  rentalBatteryInventoryBatteryStateGetBatteryRepairTypes: defineEndpoint<{
    reply: {types: BatteryOption[]};
  }>('POST', '/rentalBatteryInventory/batteryState/getBatteryRepairTypes', 'JWT'),
  rentalBatteryInventoryBatteryStateGetScannedBatteryDetails: defineEndpoint<{
    body: {scanned_code: string};
  }>('POST', '/rentalBatteryInventory/batteryState/getScannedBatteryDetails', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateGetScannedBatteryState: defineEndpoint<{
    body: {scanned_code: string};
    reply: {battery_state: BatterySummaryRecord};
  }>('POST', '/rentalBatteryInventory/batteryState/getScannedBatteryState', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesOnHold: defineEndpoint<{
    body: {batteries: BatteryToChange[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesOnHold', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesToCharge: defineEndpoint<{
    body: {batteries: BatteryToChange[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesToCharge', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesToRecycled: defineEndpoint<{
    body: {batteries: BatteryToRecycle[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesToRecycled', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesToService: defineEndpoint<{
    body: {batteries: BatteryToService[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesToService', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesToServiced: defineEndpoint<{
    body: {batteries: ServicedBattery[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesToServiced', 'JWT', 'body'),
  rentalBatteryInventoryReportAddPickup: defineEndpoint<{
    body: {charged_batteries: number; comment: string | null; image_ids: number[]};
    reply: BatteryReport;
  }>('POST', '/rentalBatteryInventory/report/addPickup', 'JWT', 'body'),
  rentalBatteryInventoryReportAddReturn: defineEndpoint<{
    body: {
      charged_batteries: number;
      discharged_batteries: number;
      damaged_batteries: number;
      comment: string | null;
      image_ids: number[];
      pickup_report_id: number;
    };
    reply: BatteryReport;
  }>('POST', '/rentalBatteryInventory/report/addReturn', 'JWT', 'body'),
  rentalBatteryInventoryReportConfirmPickup: defineEndpoint<{
    body: {id: number; charged_batteries: number; comment: string | null; image_ids: number[]};
    reply: BatteryReport;
  }>('POST', '/rentalBatteryInventory/report/confirmPickup', 'JWT', 'body'),
  rentalBatteryInventoryReportConfirmReturn: defineEndpoint<{
    body: {
      id: number;
      charged_batteries: number;
      discharged_batteries: number;
      damaged_batteries: number;
      comment: string | null;
      image_ids: number[];
    };
    reply: BatteryReport;
  }>('POST', '/rentalBatteryInventory/report/confirmReturn', 'JWT', 'body'),
  rentalBatteryInventoryReportGetPaginatedList: defineEndpoint<{
    body: {page: number; items_per_page: number};
    reply: {list: BatteryReportPair[]; pages: {has_next_page: boolean}};
  }>('POST', '/rentalBatteryInventory/report/getPaginatedList', 'JWT', 'body'),
  rentalBatteryInventoryReportGetPickupDetails: defineEndpoint<{
    body: {id: number};
    reply: {details: BatteryReport};
  }>('POST', '/rentalBatteryInventory/report/getPickupDetails', 'JWT', 'body'),
  rentalBatteryInventoryReportGetReturnDetails: defineEndpoint<{
    body: {id: number};
    reply: {details: BatteryReport};
  }>('POST', '/rentalBatteryInventory/report/getReturnDetails', 'JWT', 'body'),
  rentalBatteryInventoryReportImageUpload: defineEndpoint<{
    files: {file: FileReference};
    reply: {image_id: number};
  }>('POST', '/rentalBatteryInventory/reportImage/upload', 'JWT', 'files'),
  rentalBatteryTriage: defineEndpoint<{
    body: {scanned_code: string};
    reply: {battery_details: BatteryDetailsRecord};
  }>('POST', '/rentalBattery/triage', 'JWT', 'body'),
  serviceBatteryGetAvailableSparePartList: defineEndpoint<{
    body: {battery_id: string};
    reply: {list: SparePart[]};
  }>('POST', '/service/battery/getAvailableSparePartList', 'JWT', 'body'),
  serviceBatteryGetScannedBatteryDetails: defineEndpoint<{
    body: {scanned_code: string};
    reply: {battery_details: BatteryDetailsRecord};
  }>('POST', '/service/battery/getScannedBatteryDetails', 'JWT', 'body'),
  serviceBatteryIssueInspect: defineEndpoint<{
    body: {battery_id: string; reported_issue_types: BatteryIssueType[]; rejected_issue_types: BatteryIssueType[]};
  }>('POST', '/service/battery/issue/inspect', 'JWT', 'body'),
  serviceBatteryIssueReject: defineEndpoint<{
    body: {battery_id: string; issue_type: BatteryIssueType};
  }>('POST', '/service/battery/issue/reject', 'JWT', 'body'),
  serviceBatteryIssueResolve: defineEndpoint<{
    body: {battery_id: string; issue_type: BatteryIssueType};
  }>('POST', '/service/battery/issue/resolve', 'JWT', 'body'),
  serviceBatteryToBeingServiced: defineEndpoint<{
    body: {battery_id: string};
  }>('POST', '/service/battery/toBeingServiced', 'JWT', 'body'),
  serviceBatteryToCollected: defineEndpoint<{
    body: {battery_id: string};
  }>('POST', '/service/battery/toCollected', 'JWT', 'body'),
  serviceBatteryUsedSparePartReportGetOpen: defineEndpoint<{
    body: {battery_id: string};
    reply: {report?: OpenUsedSparePartsReport | null};
  }>('POST', '/service/battery/usedSparePartReport/getOpen', 'JWT', 'body'),
  serviceBatteryUsedSparePartReportLog: defineEndpoint<{
    body: {battery_id: string; items: SparePartReportItem[]};
  }>('POST', '/service/battery/usedSparePartReport/log', 'JWT', 'body'),
};
