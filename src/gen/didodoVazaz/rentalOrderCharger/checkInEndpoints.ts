import {endpoint} from '../endpoint';
import type {CheckInResult} from '../records/CheckInResult';
import type {VehicleHandle} from '../records/VehicleHandle';

export const checkInEndpoints = {
  checkInScan: endpoint<{
    body: {vehicle_handle: VehicleHandle; is_scanned: boolean};
    reply: CheckInResult;
  }>('POST', '/checkIn/scan', 'JWT', 'body'),
};
