import {endpoint} from '../endpoint';
import type {TransitMode} from '../enums/TransitMode';

export const transitEndpoints = {
  transitScan: endpoint<{body: {vehicle_uuid: string; mode: TransitMode}}>('POST', '/transit/scan', 'JWT', 'body'),
};
