import {z} from 'zod';

import {SearchReportReason} from '../../src/gen/didodoVazaz/enums/SearchReportReason';
import type {SearchReport} from '../../src/gen/didodoVazaz/records/SearchReport';
import {searchReportEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/searchReportEndpoints';
import {answer, type Feature} from '../feature';
import {ORIGIN} from '../origin';
import {refuse} from '../refuse';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {findVehicleByUuid} from './vehicles';

const HOUR = 3600;
const comments = ['Looked in the yards around the last position', 'Behind a locked gate', 'Heard it ring, saw nothing'];
const names = ['Milda Rask', 'Tomas Verne', ''];

/** A vehicle begins with as many reports as its counted attempts, eight hours apart. */
function getReports(vehicle: StoredVehicle): SearchReport[] {
  vehicle.search_reports ??= Array.from({length: vehicle.vehicle_search_attempts ?? 0}, (_, index) => {
    const isUnreachable = index % 2 === 0;
    return {
      id: vehicle.vehicle_id * 1000 + index,
      created: Math.floor(Date.now() / 1000) - (index + 1) * 8 * HOUR,
      reason: isUnreachable ? SearchReportReason.VEHICLE_UNREACHABLE : SearchReportReason.VEHICLE_NOT_FOUND,
      comment: comments[index % comments.length],
      charger_full_name: names[index % names.length],
      photo_url: isUnreachable ? `${ORIGIN}/__photos/search-${vehicle.vehicle_id}-${index}.png` : '',
    };
  });
  return vehicle.search_reports;
}

export const searchReports: Feature = {
  answers: [
    answer(searchReportEndpoints.searchReportGetList, {
      handle: ({state, query}) => ({reports: getReports(findVehicleByUuid(state, query.vehicle_uuid ?? ''))}),
    }),
    answer(searchReportEndpoints.searchReportCreate, {
      body: z.object({
        type: z.enum(SearchReportReason),
        comment: z.string().nullable(),
        vehicle_uuid: z.string(),
        photo_url: z.string(),
      }),
      handle: ({state, user, body: {type: reason, comment, vehicle_uuid, photo_url}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        if (!comment?.trim()) refuse(702, 'INVALID_REQUEST', {title: 'No comment', text: 'Tell what has happened.'});
        if (reason === SearchReportReason.VEHICLE_UNREACHABLE && !photo_url) {
          refuse(702, 'INVALID_REQUEST', {title: 'No photo', text: 'Show why you cannot reach the vehicle.'});
        }
        const reports = getReports(vehicle);
        reports.push({
          id: Math.max(vehicle.vehicle_id * 1000 - 1, ...reports.map(({id}) => id)) + 1,
          created: Math.floor(Date.now() / 1000),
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
