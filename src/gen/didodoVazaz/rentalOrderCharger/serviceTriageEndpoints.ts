import {defineEndpoint} from '../endpoint';
import type {VehicleTriageComplexity} from '../enums/VehicleTriageComplexity';
import type {VehicleTriage, VehicleTriageSettings} from '../records/VehicleTriage';

export const serviceTriageEndpoints = {
  serviceTriageGetOpen: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: {settings?: VehicleTriageSettings; triage?: VehicleTriage | null};
  }>('POST', '/service/triage/getOpen', 'JWT', 'body'),
  serviceTriageStart: defineEndpoint<{
    body: {vehicle_uuid: string; triage_complexity: VehicleTriageComplexity};
    reply: {triage: VehicleTriage};
  }>('POST', '/service/triage/start', 'JWT', 'body'),
};
