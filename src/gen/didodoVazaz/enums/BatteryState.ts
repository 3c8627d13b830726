/**
 * Stages in the life of a battery: in a vehicle, collected, in service, charging, lost or
 * recycled. The permitted transitions aren't encoded here; the server sends them per battery in
 * `allowed_states`.
 */
export const BatteryState = {
  INSERTED: 'inserted',
  COLLECTED: 'collected',
  SENT_TO_SERVICE: 'sent_to_service',
  SENT_TO_EXTERNAL_SERVICE: 'sent_to_external_service',
  BEING_SERVICED: 'being_serviced',
  BEING_CHARGED: 'being_charged',
  BEING_ON_HOLD: 'being_on_hold',
  RECYCLED: 'recycled',
  LOST: 'lost',
  LOST_FOREVER: 'lost_forever',
  SERVICED: 'serviced',
  TRIAGING: 'triaging',
} as const;
export type BatteryState = (typeof BatteryState)[keyof typeof BatteryState];
