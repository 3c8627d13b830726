/**
 * Optional settings for the vehicle search. The polling interval is in seconds, so multiply it by
 * 1000 for `setInterval`.
 */
export interface ChargerSearchConfiguration {
  vehicles_polling_interval_s?: number;
  is_cra_clusterization_enabled?: boolean;
}
