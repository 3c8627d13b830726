/**
 * Source of a report: a person inside or outside the service, the vehicle itself or the system.
 */
export const ReporterType = {
  CLIENT: 'client',
  CHARGER: 'charger',
  VEHICLE: 'vehicle',
  EXTERNAL_CLIENT: 'external_client',
  SYSTEM: 'system',
} as const;
export type ReporterType = (typeof ReporterType)[keyof typeof ReporterType];
