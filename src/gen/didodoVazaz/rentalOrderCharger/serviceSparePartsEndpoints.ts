import {defineEndpoint} from '../endpoint';
import type {TrackableSparePartType} from '../enums/TrackableSparePartType';
import type {
  OpenMissingSparePartsReport,
  OpenUsedSparePartsReport,
  TrackableSparePartParsedData,
} from '../records/SparePart';
import type {SparePartReportItem} from '../records/SparePartReportItem';
import type {VehicleHandle} from '../records/VehicleHandle';

export const serviceSparePartsEndpoints = {
  serviceMissingSparePartReportBulkUpdate: defineEndpoint<{
    body: {
      reports: {vehicle_handle: VehicleHandle; items: SparePartReportItem[]}[];
      with_available_sp_validation?: boolean;
    };
  }>('POST', '/service/missingSparePartReport/bulkUpdate', 'JWT', 'body'),
  serviceMissingSparePartReportGetOpenList: defineEndpoint<{
    body: {vehicle_handles: VehicleHandle[]};
    reply: {reports: OpenMissingSparePartsReport[]};
  }>('POST', '/service/missingSparePartReport/getOpenList', 'JWT', 'body'),
  serviceMissingSparePartReportLog: defineEndpoint<{
    body: {vehicle_uuid: string; items: SparePartReportItem[]; with_available_sp_validation?: boolean};
  }>('POST', '/service/missingSparePartReport/log', 'JWT', 'body'),
  serviceMissingSparePartReportUpdate: defineEndpoint<{
    body: {vehicle_uuid: string; items: SparePartReportItem[]};
  }>('POST', '/service/missingSparePartReport/update', 'JWT', 'body'),
  serviceSparePartTrackingLog: defineEndpoint<{
    body: {vehicle_uuid: string; spare_part_type: TrackableSparePartType; spare_part_data: string};
  }>('POST', '/service/sparePartTracking/log', 'JWT', 'body'),
  serviceSparePartTrackingParseScannedData: defineEndpoint<{
    body: {vehicle_uuid: string; spare_part_type: TrackableSparePartType; spare_part_data: string};
    reply: TrackableSparePartParsedData;
  }>('POST', '/service/sparePartTracking/parseScannedData', 'JWT', 'body'),
  serviceUsedSparePartReportGetOpen: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: {report?: OpenUsedSparePartsReport | null};
  }>('POST', '/service/usedSparePartReport/getOpen', 'JWT', 'body'),
  serviceUsedSparePartReportLog: defineEndpoint<{
    body: {vehicle_uuid: string; items: SparePartReportItem[]};
  }>('POST', '/service/usedSparePartReport/log', 'JWT', 'body'),
};
