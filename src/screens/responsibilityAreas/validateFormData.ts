const intlIds = $tk.views.ResponsibilityAreaScheduleCreateScreen.scheduleForm;

/** Unix timestamps in milliseconds. */
export interface ScheduleFormValues {
  start_timestamp: number;
  /** Undefined if the driver is assigned permanently. */
  end_timestamp?: number;
}

/** Message ID of the error for each invalid field. */
export type ScheduleFormErrors = Partial<Record<keyof ScheduleFormValues, string>>;

export function validateFormData(
  {start_timestamp: start, end_timestamp: end}: ScheduleFormValues,
  isEndless: boolean,
): ScheduleFormErrors | null {
  const errors: ScheduleFormErrors = {};
  if (!start) errors.start_timestamp = intlIds.startDateEmptyError;
  if (!isEndless && !end) errors.end_timestamp = intlIds.endDateEmptyError;
  if (!isEndless && start && end && end <= start) errors.end_timestamp = intlIds.endDateBeforeStartDateError;
  return Object.keys(errors).length > 0 ? errors : null;
}
