import {defineEndpoint} from '../endpoint';
import type {CheckInResult} from '../records/CheckInResult';
import type {VehicleHandle} from '../records/VehicleHandle';

export const checkInEndpoints = {
  checkInScan: defineEndpoint<{
    body: {vehicle_handle: VehicleHandle; is_scanned: boolean};
    reply: CheckInResult;
  }>('POST', '/checkIn/scan', 'JWT', 'body'),
};
