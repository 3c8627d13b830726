/**
 * The job that a worker was doing on a vehicle when they reported an issue.
 */
export const IssueReportContext = {
  VEHICLE_COLLECTION: 'vehicle_collection',
  VEHICLE_BATTERY_SWAP: 'vehicle_battery_swap',
  VEHICLE_MAINTENANCE: 'vehicle_maintenance',
} as const;
export type IssueReportContext = (typeof IssueReportContext)[keyof typeof IssueReportContext];
