export const BugReporterStorageKeys = {
  IS_SHOW_REPORT_BUTTON_CHECKED: '@bugReporter/IS_SHOW_REPORT_BUTTON_CHECKED',
  IS_ONBOARDING_COMPLETED: '@bugReporter/IS_ONBOARDING_COMPLETED',
  /** Position of the button as JSON: `{x, y}`. */
  BUBBLE_POSITION: '@bugReporter/BUBBLE_POSITION',
} as const;
