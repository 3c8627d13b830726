/**
 * Kinds of spare part that are tracked individually.
 */
export const TrackableSparePartType = {
  VIN: 'vin',
  IOT: 'iot',
} as const;
export type TrackableSparePartType = (typeof TrackableSparePartType)[keyof typeof TrackableSparePartType];
