export interface CheckInResult {
  /** True if the vehicle must go to the maintenance section. */
  vehicle_has_critical_error: boolean;
  /** 10016 if the collection task had already been closed. */
  check_in_error_code?: number;
}
