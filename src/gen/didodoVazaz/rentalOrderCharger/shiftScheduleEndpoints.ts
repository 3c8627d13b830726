import {endpoint} from '../endpoint';
import type {FreeRecord} from '../records/freeForm';

export const shiftScheduleEndpoints = {
  shiftScheduleGetShiftList: endpoint<{query: FreeRecord}>('GET', '/shiftSchedule/getShiftList', 'JWT', 'query'),
};
