/**
 * Older counterpart of `VehicleStateEventCommentTag`, with an extra tag for a closed city. The two
 * are separate types, so use the constants that belong to the type a field declares.
 */
export const VehicleStateEventCommentTagLegacy = {
  CITY_CAP_LIMITATIONS: 'city_cap_limitations',
  CITY_CLOSED: 'city_closed',
  COLLECTED_FOR_SHIPMENT: 'collected_for_shipment',
  BAD_WEATHER: 'bad_weather',
  PAUSED_SEASON: 'paused_season ',
  NOT_ENOUGH_BATTERIES_FOR_SWAP: 'not_enough_batteries_for_swap',
  OTHER: 'other ',
} as const;
export type VehicleStateEventCommentTagLegacy =
  (typeof VehicleStateEventCommentTagLegacy)[keyof typeof VehicleStateEventCommentTagLegacy];
