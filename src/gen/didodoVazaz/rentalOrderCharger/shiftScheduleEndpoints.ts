import {defineEndpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const shiftScheduleEndpoints = {
  shiftScheduleGetShiftList: defineEndpoint<{query: UnspecifiedPayload}>(
    'GET',
    '/shiftSchedule/getShiftList',
    'JWT',
    'query',
  ),
};
