/**
 * Stages in the life of a vehicle, from service on the street through collection, repair and
 * redeployment to its removal from the fleet. `LOST` and `LOST_FOREVER` are separate states, so
 * code that looks for missing vehicles must decide about both.
 */
export const VehicleState = {
  OPERATIONAL: 'operational',
  COLLECTED: 'collected',
  WAITING_FOR_DEPLOYMENT: 'waiting_for_deployment',
  BEING_DEPLOYED: 'being_deployed',
  WAITING_FOR_SERVICE: 'waiting_for_service',
  BEING_SERVICED: 'being_serviced',
  LOST: 'lost',
  DEAD: 'dead',
  DISASSEMBLED: 'disassembled',
  SOLD: 'sold',
  LOST_FOREVER: 'lost_forever',
  MOVED_TO_ANOTHER_SHARD: 'moved_to_another_shard',
  ON_HOLD: 'on_hold',
  IN_TRANSIT: 'in_transit',
  DUPLICATED: 'duplicated',
} as const;
export type VehicleState = (typeof VehicleState)[keyof typeof VehicleState];
