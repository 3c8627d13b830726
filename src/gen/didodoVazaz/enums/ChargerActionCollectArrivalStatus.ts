/**
 * Tells whether a collected item is still on its way or has already arrived.
 */
export const ChargerActionCollectArrivalStatus = {
  EXPECTED_TO_ARRIVE: 'expected_to_arrive',
  ARRIVED: 'arrived',
} as const;
export type ChargerActionCollectArrivalStatus =
  (typeof ChargerActionCollectArrivalStatus)[keyof typeof ChargerActionCollectArrivalStatus];
