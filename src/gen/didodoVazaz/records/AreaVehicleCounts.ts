/** Number of vehicles in a statistical area. */
export interface AreaVehicleCounts {
  area_name: string;
  total_vehicle_count: number;
  allowed_vehicle_count: number;
  /** Vehicles above the allowed number. */
  excess_vehicle_count: number;
}
