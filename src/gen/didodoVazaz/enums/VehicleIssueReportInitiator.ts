/**
 * Whether a worker or a scheduled job reported a vehicle issue.
 */
export const VehicleIssueReportInitiator = {
  CHARGER: 'charger',
  CRON: 'cron',
} as const;
export type VehicleIssueReportInitiator =
  (typeof VehicleIssueReportInitiator)[keyof typeof VehicleIssueReportInitiator];
