/** How many vehicles stand in one statistical area. */
export interface AreaVehicleCounts {
  area_name: string;
  total_vehicle_count: number;
  allowed_vehicle_count: number;
  /** Those beyond the allowance. */
  excess_vehicle_count: number;
}
