export interface CheckInResult {
  /** The vehicle is to go to the maintenance section. */
  vehicle_has_critical_error: boolean;
  /** 10016 when the collection task was closed already. */
  check_in_error_code?: number;
}
