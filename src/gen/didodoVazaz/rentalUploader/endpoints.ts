import type {FileReference} from '../../../platform/createFormData.types';
import {defineEndpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const endpoints = {
  chargerDeploymentGetSpotImages: defineEndpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/charger/deployment/getSpotImages', 'JWT', 'body'),
  chargerGetVehicleParkingPhoto: defineEndpoint<{
    body: {vehicle_id: number};
    /** `created` is a Unix timestamp in seconds, `path` is the URL of the photo. */
    reply: {photo?: {lat: number; lng: number; created?: number; path: string}};
  }>('POST', '/charger/getVehicleParkingPhoto', 'JWT', 'body'),
  chargerVehicleReportAddImage: defineEndpoint<{
    body: UnspecifiedPayload;
    files: Record<string, FileReference>;
  }>('POST', '/charger/vehicleReport/addImage', 'JWT', 'body', 'files'),
  chargerVehicleReportGetImages: defineEndpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/charger/vehicleReport/getImages', 'JWT', 'body'),
  getVehicleParkingPhoto: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/getVehicleParkingPhoto', 'JWT', 'body'),
};
