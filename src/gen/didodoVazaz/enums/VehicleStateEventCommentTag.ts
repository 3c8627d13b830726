/**
 * Predefined explanations for a change of a vehicle's state, such as bad weather or a shortage of
 * batteries. `OTHER` covers what the rest don't.
 */
export const VehicleStateEventCommentTag = {
  CITY_CAP_LIMITATIONS: 'city_cap_limitations',
  COLLECTED_FOR_SHIPMENT: 'collected_for_shipment',
  BAD_WEATHER: 'bad_weather',
  PAUSED_SEASON: 'paused_season',
  NOT_ENOUGH_BATTERIES_FOR_SWAP: 'not_enough_batteries_for_swap',
  OTHER: 'other',
} as const;
export type VehicleStateEventCommentTag =
  (typeof VehicleStateEventCommentTag)[keyof typeof VehicleStateEventCommentTag];
