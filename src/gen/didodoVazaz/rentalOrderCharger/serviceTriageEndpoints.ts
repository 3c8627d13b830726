import {endpoint} from '../endpoint';
import type {VehicleTriageComplexity} from '../enums/VehicleTriageComplexity';

export const serviceTriageEndpoints = {
  serviceTriageGetOpen: endpoint<{body: {vehicle_uuid: string}}>('POST', '/service/triage/getOpen', 'JWT', 'body'),
  serviceTriageStart: endpoint<{
    body: {vehicle_uuid: string; triage_complexity: VehicleTriageComplexity};
  }>('POST', '/service/triage/start', 'JWT', 'body'),
};
