import type {FileReference} from '../../../platform/createFormData.types';
import {endpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';

export const endpoints = {
  chargerDeploymentGetSpotImages: endpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/charger/deployment/getSpotImages', 'JWT', 'body'),
  chargerGetVehicleParkingPhoto: endpoint<{
    body: {vehicle_id: number};
    /** `created` is a Unix timestamp in seconds, `path` is the URL of the photo. */
    reply: {photo?: {lat: number; lng: number; created?: number; path: string}};
  }>('POST', '/charger/getVehicleParkingPhoto', 'JWT', 'body'),
  chargerVehicleReportAddImage: endpoint<{
    body: UnspecifiedPayload;
    files: Record<string, FileReference>;
  }>('POST', '/charger/vehicleReport/addImage', 'JWT', 'body', 'files'),
  chargerVehicleReportGetImages: endpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/charger/vehicleReport/getImages', 'JWT', 'body'),
  getVehicleParkingPhoto: endpoint<{body: UnspecifiedPayload}>('POST', '/getVehicleParkingPhoto', 'JWT', 'body'),
};
