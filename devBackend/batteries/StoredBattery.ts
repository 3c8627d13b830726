import {BatteryState} from '../../src/gen/didodoVazaz/enums/BatteryState';
import type {BatteryDetailsRecord} from '../../src/gen/didodoVazaz/records/Battery';
import type {OpenUsedSparePartsReport} from '../../src/gen/didodoVazaz/records/SparePart';

/** If `allowed_states` isn't set, it is derived from the battery's state. */
export interface StoredBattery extends Omit<BatteryDetailsRecord, 'allowed_states'> {
  allowed_states?: BatteryState[];
  /** Additional codes that identify the battery when scanned. */
  codes?: string[];
  /** Spare parts used so far in the current repair. */
  used_spare_part_report?: OpenUsedSparePartsReport;
}

const {BEING_CHARGED, BEING_ON_HOLD, SENT_TO_SERVICE, SERVICED, RECYCLED} = BatteryState;

const allTargetStates = [BEING_CHARGED, BEING_ON_HOLD, SENT_TO_SERVICE, SERVICED, RECYCLED];
const warehouseTargetStates = [BEING_CHARGED, BEING_ON_HOLD, SENT_TO_SERVICE];
const serviceTargetStates = [SERVICED, RECYCLED];

const targetStatesByState: Partial<Record<BatteryState, BatteryState[]>> = {
  inserted: allTargetStates,
  collected: allTargetStates,
  triaging: allTargetStates,
  being_charged: warehouseTargetStates,
  being_on_hold: warehouseTargetStates,
  serviced: warehouseTargetStates,
  sent_to_service: serviceTargetStates,
  sent_to_external_service: serviceTargetStates,
  being_serviced: serviceTargetStates,
};

export const getAllowedNextStates = ({allowed_states, battery_state: {state}}: StoredBattery): BatteryState[] =>
  allowed_states ?? (targetStatesByState[state] ?? []).filter(next => next !== state);

export function toBatteryDetails(battery: StoredBattery): BatteryDetailsRecord {
  const {codes: _codes, used_spare_part_report: _report, ...details} = battery;
  return {...details, allowed_states: getAllowedNextStates(battery)};
}
