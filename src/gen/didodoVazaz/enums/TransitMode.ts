/**
 * Direction of a transfer: into the in-transit state or out of it.
 */
export const TransitMode = {
  TO_IN_TRANSIT: 'to_in_transit',
  FROM_IN_TRANSIT: 'from_in_transit',
} as const;
export type TransitMode = (typeof TransitMode)[keyof typeof TransitMode];
