import type {VehicleFeatureEnum} from '../../gen/didodoVazaz/enums/VehicleFeatureEnum';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';

/** Photo taken when the vehicle was last parked. */
export interface VehicleParkingPhoto {
  lat: number;
  lng: number;
  /** Unix timestamp in milliseconds. */
  timestamp: number;
  url: string;
}

export type VehicleTrackPoints = {lat: number; lng: number}[];

export const isVehicleUnlocked = ({unlocked_for_test_until}: Pick<VehicleDetailsRecord, 'unlocked_for_test_until'>) =>
  unlocked_for_test_until != null;

export const vehicleHasFeature = ({features}: Pick<VehicleDetailsRecord, 'features'>, feature: VehicleFeatureEnum) =>
  features.includes(feature);

interface ParkingPhotoResponse {
  lat: number;
  lng: number;
  /** Unix timestamp in seconds. */
  created?: number;
  path: string;
}

export const normaliseVehicleParkingPhoto = ({lat, lng, created, path}: ParkingPhotoResponse): VehicleParkingPhoto => ({
  lat,
  lng,
  timestamp: created ? created * 1000 : Date.now(),
  url: path,
});
