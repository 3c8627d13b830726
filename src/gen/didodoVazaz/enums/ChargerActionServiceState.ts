/**
 * Progress and outcome of servicing. A failed attempt is kept apart from an item that wasn't
 * serviced.
 */
export const ChargerActionServiceState = {
  SERVICING: 'servicing',
  SERVICED: 'serviced',
  FAILED: 'failed',
  NOT_SERVICED: 'not_serviced',
  DISASSEMBLED: 'disassembled',
} as const;
export type ChargerActionServiceState = (typeof ChargerActionServiceState)[keyof typeof ChargerActionServiceState];
