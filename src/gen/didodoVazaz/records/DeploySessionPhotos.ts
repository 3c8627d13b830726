import type {VehicleTaskState} from '../enums/VehicleTaskState';
import type {VehicleTaskType} from '../enums/VehicleTaskType';
import type {VehicleType} from '../enums/VehicleType';

export interface DeploySessionPhoto {
  /** Of the deploy session that the photo confirms. */
  id: number;
  photo_url: string;
  is_gray_out: boolean;
  /** Unix seconds. */
  created: number;
}

export type GalleryPhoto = Omit<DeploySessionPhoto, 'is_gray_out'>;

/** Photos that were taken near each other; the first is the cover. */
export interface PhotoCluster {
  center_lat: number;
  center_lng: number;
  photos: DeploySessionPhoto[];
}

export interface DeploySessionDetail {
  id: number;
  /** Of the deployment spot. */
  city_area_id?: number | null;
  lat?: number | null;
  lng?: number | null;
  /** Unix seconds. */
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
