import type {VehicleTaskState} from '../enums/VehicleTaskState';
import type {VehicleTaskType} from '../enums/VehicleTaskType';
import type {VehicleType} from '../enums/VehicleType';

export interface DeploySessionPhoto {
  /** ID of the deploy session that the photo belongs to. */
  id: number;
  photo_url: string;
  is_gray_out: boolean;
  /** Unix timestamp in seconds. */
  created: number;
}

export type GalleryPhoto = Omit<DeploySessionPhoto, 'is_gray_out'>;

/** Photos that were taken close to each other. The first one is the cover. */
export interface PhotoCluster {
  center_lat: number;
  center_lng: number;
  photos: DeploySessionPhoto[];
}

export interface DeploySessionDetail {
  id: number;
  /** ID of the deployment spot. */
  city_area_id?: number | null;
  lat?: number | null;
  lng?: number | null;
  /** Unix timestamp in seconds. */
  created?: number | null;
  charger_first_name?: string | null;
  charger_last_name?: string | null;
  charger_id: number;
  vehicles?: {
    vehicle_uuid: string;
    vehicle_type: VehicleType;
    task_type?: VehicleTaskType | null;
    task_state?: VehicleTaskState | null;
  }[];
}
