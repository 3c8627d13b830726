/**
 * Settings for the worker app. Each one is optional, so code that reads them needs its own
 * fallback for a missing value.
 */
export interface ChargerConfiguration {
  /** In seconds. */
  safety_check_timeout?: number;
  statistics_enabled?: boolean;
  /** In seconds. */
  task_age_filter_options?: number[];
  bluetooth_enabled?: boolean;
  bluetooth_scan_max_distance_in_meters?: number;
  rebalance_in_deployment_only?: boolean;
}
