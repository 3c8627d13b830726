import type {
  BatteryDetailsRecord,
  BatterySummaryRecord,
  BatteryToChange,
  FailedBattery,
} from '../../../gen/didodoVazaz/records/Battery';

interface Scanned {
  /** The code that was looked up; a battery may have several. */
  scanned_code: string;
}

export type BatterySummary = BatterySummaryRecord & Scanned;
export type BatteryDetails = BatteryDetailsRecord & Scanned;

export interface BatteriesRequest<Battery extends BatteryToChange = BatteryToChange> {
  batteries: Battery[];
}

/** What was asked for comes back with the outcome. */
export interface BatteriesAnswer<Battery extends BatteryToChange = BatteryToChange> extends BatteriesRequest<Battery> {
  failed_batteries: FailedBattery[];
}
