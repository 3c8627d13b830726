import type {
  BatteryDetailsRecord,
  BatterySummaryRecord,
  BatteryToChange,
  FailedBattery,
} from '../../../gen/didodoVazaz/records/Battery';

interface WithScannedCode {
  /** The code that was looked up; a battery may have several. */
  scanned_code: string;
}

export type BatterySummary = BatterySummaryRecord & WithScannedCode;
export type BatteryDetails = BatteryDetailsRecord & WithScannedCode;

export interface SendBatteriesRequest<Battery extends BatteryToChange = BatteryToChange> {
  batteries: Battery[];
}

/** What was asked for comes back with the outcome. */
export interface SendBatteriesResponse<
  Battery extends BatteryToChange = BatteryToChange,
> extends SendBatteriesRequest<Battery> {
  failed_batteries: FailedBattery[];
}
