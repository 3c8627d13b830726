/**
 * Whether a report, such as a `BatteryReport`, still awaits confirmation.
 */
export const ReportStatus = {
  PENDING: 'pending',
  CONFIRMED: 'confirmed',
} as const;
export type ReportStatus = (typeof ReportStatus)[keyof typeof ReportStatus];
