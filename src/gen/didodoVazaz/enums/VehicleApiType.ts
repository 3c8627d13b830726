/**
 * Identifies the interface through which a vehicle is controlled. Several values contain hyphens
 * where the keys have underscores, so a value can't be derived by lowercasing its key.
 */
export const VehicleApiType = {
  COMODULE: 'comodule',
  ZIMO: 'zimo',
  ZELVO: 'zelvo',
  ZELVO_VARKEL: 'zelvo-varkel',
  HJ_EBIKE: 'hj-ebike',
  NB_SCOOTER: 'nb-scooter',
  ZELVO_CHARGING_RACK: 'zelvo-charging-rack',
  CAR_TELTONIKA: 'car-teltonika',
  CAR_VULOG: 'car-vulog',
  ACTON_EBIKE: 'acton-ebike',
  OKAI: 'okai',
  OKAI_RTK: 'okai-rtk',
  OMNI: 'omni',
  OMNI_EBIKE: 'omni-ebike',
} as const;
export type VehicleApiType = (typeof VehicleApiType)[keyof typeof VehicleApiType];
