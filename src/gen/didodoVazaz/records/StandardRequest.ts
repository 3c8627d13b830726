/** Parameters that are sent with every request. */
export interface StandardRequest {
  language: string;
  version: string;
  device_uid: string;
  device_name: string;
  device_type: string;
  device_os_version: string;
  city_id?: number | string;
  gps_lat: number;
  gps_lng: number;
}
