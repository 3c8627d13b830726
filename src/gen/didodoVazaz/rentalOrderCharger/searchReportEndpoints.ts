import type {FileReference} from '../../../platform/createFormData.types';
import {defineEndpoint} from '../endpoint';
import type {SearchReportReason} from '../enums/SearchReportReason';
import type {SearchReport} from '../records/SearchReport';

export const searchReportEndpoints = {
  searchReportCreate: defineEndpoint<{
    body: {type: SearchReportReason; comment: string | null; vehicle_uuid: string; photo_url: string};
  }>('POST', '/searchReport/create', 'JWT', 'body'),
  searchReportGetList: defineEndpoint<{query: {vehicle_uuid: string}; reply: {reports?: SearchReport[] | null}}>(
    'GET',
    '/searchReport/getList',
    'JWT',
    'query',
  ),
  searchReportUploadPhoto: defineEndpoint<{
    files: {file: FileReference};
    reply: {asset_url: string};
  }>('POST', '/searchReport/uploadPhoto', 'JWT', 'files'),
};
