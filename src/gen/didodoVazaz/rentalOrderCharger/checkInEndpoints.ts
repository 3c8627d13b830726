import {endpoint} from '../endpoint';
import type {VehicleHandle} from '../records/VehicleHandle';

export const checkInEndpoints = {
  checkInScan: endpoint<{
    body: {vehicle_handle: VehicleHandle; is_scanned: boolean};
    reply: {vehicle_has_critical_error: boolean; check_in_error_code: number};
  }>('POST', '/checkIn/scan', 'JWT', 'body'),
};
