import {endpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const shiftScheduleEndpoints = {
  shiftScheduleGetShiftList: endpoint<{query: UnspecifiedPayload}>(
    'GET',
    '/shiftSchedule/getShiftList',
    'JWT',
    'query',
  ),
};
