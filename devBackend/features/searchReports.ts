import {z} from 'zod';

import {SearchReportReason} from '../../src/gen/didodoVazaz/enums/SearchReportReason';
import type {SearchReport} from '../../src/gen/didodoVazaz/records/SearchReport';
import {searchReportEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/searchReportEndpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import {BACKEND_ORIGIN} from '../origin';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {findVehicleByUuid} from './vehicles';

const SECONDS_PER_HOUR = 3600;
const sampleSearchComments = [
  'Looked in the yards around the last position',
  'Behind a locked gate',
  'Heard it ring, saw nothing',
];
const reporterNames = ['Milda Rask', 'Tomas Verne', ''];

/**
 * Returns the vehicle's search reports. The first call generates one report for each of the vehicle's search attempts,
 * eight hours apart.
 */
function getOrCreateSearchReports(vehicle: StoredVehicle): SearchReport[] {
  vehicle.search_reports ??= Array.from({length: vehicle.vehicle_search_attempts ?? 0}, (_, index) => {
    const isUnreachable = index % 2 === 0;
    return {
      id: vehicle.vehicle_id * 1000 + index,
      created: getNowInSeconds() - (index + 1) * 8 * SECONDS_PER_HOUR,
      reason: isUnreachable ? SearchReportReason.VEHICLE_UNREACHABLE : SearchReportReason.VEHICLE_NOT_FOUND,
      comment: sampleSearchComments[index % sampleSearchComments.length],
      charger_full_name: reporterNames[index % reporterNames.length],
      photo_url: isUnreachable ? `${BACKEND_ORIGIN}/__photos/search-${vehicle.vehicle_id}-${index}.png` : '',
    };
  });
  return vehicle.search_reports;
}

export const searchReports: BackendFeature = {
  handlers: [
    createEndpointHandler(searchReportEndpoints.searchReportGetList, {
      handle: ({state, query}) => ({
        reports: getOrCreateSearchReports(findVehicleByUuid(state, query.vehicle_uuid ?? '')),
      }),
    }),
    createEndpointHandler(searchReportEndpoints.searchReportCreate, {
      body: z.object({
        type: z.enum(SearchReportReason),
        comment: z.string().nullable(),
        vehicle_uuid: z.string(),
        photo_url: z.string(),
      }),
      handle: ({state, user, body: {type: reason, comment, vehicle_uuid, photo_url}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (!comment?.trim())
          throwApiError(702, 'INVALID_REQUEST', {title: 'No comment', text: 'Tell what has happened.'});
        if (reason === SearchReportReason.VEHICLE_UNREACHABLE && !photo_url) {
          throwApiError(702, 'INVALID_REQUEST', {title: 'No photo', text: 'Show why you cannot reach the vehicle.'});
        }
        const reports = getOrCreateSearchReports(vehicle);
        reports.push({
          id: Math.max(vehicle.vehicle_id * 1000 - 1, ...reports.map(({id}) => id)) + 1,
          created: getNowInSeconds(),
          reason,
          comment,
          photo_url,
          charger_full_name: `${user.first_name} ${user.last_name}`.trim(),
        });
        vehicle.vehicle_search_attempts = reports.length;
      },
    }),
  ],
};
