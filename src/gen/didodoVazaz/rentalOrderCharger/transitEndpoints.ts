import {defineEndpoint} from '../endpoint';
import type {TransitMode} from '../enums/TransitMode';
import type {TransitScanResult} from '../records/TransitVehicle';

export const transitEndpoints = {
  transitScan: defineEndpoint<{
    body: {vehicle_uuid: string; mode: TransitMode};
    reply: TransitScanResult;
  }>('POST', '/transit/scan', 'JWT', 'body'),
};
