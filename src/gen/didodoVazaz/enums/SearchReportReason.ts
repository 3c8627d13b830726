/**
 * Why a search for a vehicle ended without the worker getting to it.
 */
export const SearchReportReason = {
  VEHICLE_NOT_FOUND: 'vehicle_not_found',
  VEHICLE_UNREACHABLE: 'vehicle_unreachable',
} as const;
export type SearchReportReason = (typeof SearchReportReason)[keyof typeof SearchReportReason];
