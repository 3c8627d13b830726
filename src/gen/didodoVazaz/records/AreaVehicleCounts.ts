/** Number of vehicles in a statistical area. */
export interface AreaVehicleCounts {
  area_name: string;
  total_vehicle_count: number;
  allowed_vehicle_count: number;
  /** Number of vehicles above the limit. */
  excess_vehicle_count: number;
}
