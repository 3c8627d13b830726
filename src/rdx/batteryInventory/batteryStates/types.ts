import type {
  BatteryDetailsRecord,
  BatterySummaryRecord,
  BatteryToChange,
  FailedBattery,
} from '../../../gen/didodoVazaz/records/Battery';

interface WithScannedCode {
  /** The code that was scanned or typed. A battery can have several codes. */
  scanned_code: string;
}

export type BatterySummary = BatterySummaryRecord & WithScannedCode;
export type BatteryDetails = BatteryDetailsRecord & WithScannedCode;

export interface ChangeBatteryStatesRequest<Battery extends BatteryToChange = BatteryToChange> {
  batteries: Battery[];
}

/** `batteries` contains all batteries in the request, `failed_batteries` only those that the backend rejected. */
export interface ChangeBatteryStatesResult<
  Battery extends BatteryToChange = BatteryToChange,
> extends ChangeBatteryStatesRequest<Battery> {
  failed_batteries: FailedBattery[];
}
