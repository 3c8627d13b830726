import type {FileReference} from '../../../platform/createFormData.types';
import {endpoint} from '../endpoint';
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
  rentalBatteryGetIssuesList: endpoint<{
    body: {battery_id: string};
    reply: {issues: BatteryIssueListItem[]};
  }>('POST', '/rentalBattery/getIssuesList', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateGetBatteryRecycleReasons: endpoint<{
    reply: {reasons: BatteryOption[]};
  }>('POST', '/rentalBatteryInventory/batteryState/getBatteryRecycleReasons', 'JWT'),
  rentalBatteryInventoryBatteryStateGetBatteryRepairTypes: endpoint<{
    reply: {types: BatteryOption[]};
  }>('POST', '/rentalBatteryInventory/batteryState/getBatteryRepairTypes', 'JWT'),
  rentalBatteryInventoryBatteryStateGetScannedBatteryDetails: endpoint<{
    body: {scanned_code: string};
  }>('POST', '/rentalBatteryInventory/batteryState/getScannedBatteryDetails', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateGetScannedBatteryState: endpoint<{
    body: {scanned_code: string};
    reply: {battery_state: BatterySummaryRecord};
  }>('POST', '/rentalBatteryInventory/batteryState/getScannedBatteryState', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesOnHold: endpoint<{
    body: {batteries: BatteryToChange[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesOnHold', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesToCharge: endpoint<{
    body: {batteries: BatteryToChange[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesToCharge', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesToRecycled: endpoint<{
    body: {batteries: BatteryToRecycle[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesToRecycled', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesToService: endpoint<{
    body: {batteries: BatteryToService[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesToService', 'JWT', 'body'),
  rentalBatteryInventoryBatteryStateSendBatteriesToServiced: endpoint<{
    body: {batteries: ServicedBattery[]};
    reply: {failed_batteries: FailedBattery[]};
  }>('POST', '/rentalBatteryInventory/batteryState/sendBatteriesToServiced', 'JWT', 'body'),
  rentalBatteryInventoryReportAddPickup: endpoint<{
    body: {charged_batteries: number; comment: string | null; image_ids: number[]};
    reply: BatteryReport;
  }>('POST', '/rentalBatteryInventory/report/addPickup', 'JWT', 'body'),
  rentalBatteryInventoryReportAddReturn: endpoint<{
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
  rentalBatteryInventoryReportConfirmPickup: endpoint<{
    body: {id: number; charged_batteries: number; comment: string | null; image_ids: number[]};
    reply: BatteryReport;
  }>('POST', '/rentalBatteryInventory/report/confirmPickup', 'JWT', 'body'),
  rentalBatteryInventoryReportConfirmReturn: endpoint<{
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
  rentalBatteryInventoryReportGetPaginatedList: endpoint<{
    body: {page: number; items_per_page: number};
    reply: {list: BatteryReportPair[]; pages: {has_next_page: boolean}};
  }>('POST', '/rentalBatteryInventory/report/getPaginatedList', 'JWT', 'body'),
  rentalBatteryInventoryReportGetPickupDetails: endpoint<{
    body: {id: number};
    reply: {details: BatteryReport};
  }>('POST', '/rentalBatteryInventory/report/getPickupDetails', 'JWT', 'body'),
  rentalBatteryInventoryReportGetReturnDetails: endpoint<{
    body: {id: number};
    reply: {details: BatteryReport};
  }>('POST', '/rentalBatteryInventory/report/getReturnDetails', 'JWT', 'body'),
  rentalBatteryInventoryReportImageUpload: endpoint<{
    files: {file: FileReference};
    reply: {image_id: number};
  }>('POST', '/rentalBatteryInventory/reportImage/upload', 'JWT', 'files'),
  rentalBatteryTriage: endpoint<{
    body: {scanned_code: string};
    reply: {battery_details: BatteryDetailsRecord};
  }>('POST', '/rentalBattery/triage', 'JWT', 'body'),
  serviceBatteryGetAvailableSparePartList: endpoint<{
    body: {battery_id: string};
    reply: {list: SparePart[]};
  }>('POST', '/service/battery/getAvailableSparePartList', 'JWT', 'body'),
  serviceBatteryGetScannedBatteryDetails: endpoint<{
    body: {scanned_code: string};
    reply: {battery_details: BatteryDetailsRecord};
  }>('POST', '/service/battery/getScannedBatteryDetails', 'JWT', 'body'),
  serviceBatteryIssueInspect: endpoint<{
    body: {battery_id: string; reported_issue_types: BatteryIssueType[]; rejected_issue_types: BatteryIssueType[]};
  }>('POST', '/service/battery/issue/inspect', 'JWT', 'body'),
  serviceBatteryIssueReject: endpoint<{
    body: {battery_id: string; issue_type: BatteryIssueType};
  }>('POST', '/service/battery/issue/reject', 'JWT', 'body'),
  serviceBatteryIssueResolve: endpoint<{
    body: {battery_id: string; issue_type: BatteryIssueType};
  }>('POST', '/service/battery/issue/resolve', 'JWT', 'body'),
  serviceBatteryToBeingServiced: endpoint<{
    body: {battery_id: string};
  }>('POST', '/service/battery/toBeingServiced', 'JWT', 'body'),
  serviceBatteryToCollected: endpoint<{
    body: {battery_id: string};
  }>('POST', '/service/battery/toCollected', 'JWT', 'body'),
  serviceBatteryUsedSparePartReportGetOpen: endpoint<{
    body: {battery_id: string};
    reply: {report?: OpenUsedSparePartsReport | null};
  }>('POST', '/service/battery/usedSparePartReport/getOpen', 'JWT', 'body'),
  serviceBatteryUsedSparePartReportLog: endpoint<{
    body: {battery_id: string; items: SparePartReportItem[]};
  }>('POST', '/service/battery/usedSparePartReport/log', 'JWT', 'body'),
};
