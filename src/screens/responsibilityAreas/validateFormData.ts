const intlIds = $tk.views.ResponsibilityAreaScheduleCreateScreen.scheduleForm;

/** Milliseconds since 1970. */
export interface ScheduleFormValues {
  start_timestamp: number;
  /** Absent for good. */
  end_timestamp?: number;
}

/** The message id of each value in error. */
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
