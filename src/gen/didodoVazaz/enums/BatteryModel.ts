/**
 * Battery models that the app can tell apart. `BatteryDetailsRecord` leaves the model out if it
 * isn't known.
 */
export const BatteryModel = {
  COBRA_1: 'cobra_1',
  COBRA_2: 'cobra_2',
  DRAGON: 'dragon',
  NINEBOT: 'ninebot',
} as const;
export type BatteryModel = (typeof BatteryModel)[keyof typeof BatteryModel];
