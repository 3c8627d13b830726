import type {VehicleTriageComplexity} from '../enums/VehicleTriageComplexity';

/** How hard a vehicle will be to repair, as a mechanic judged before the repair. */
export interface VehicleTriage {
  triage_complexity: VehicleTriageComplexity;
}

export interface VehicleTriageSettings {
  enabled?: boolean;
  /** The levels on offer, in the order in which to show them. */
  options?: VehicleTriageComplexity[];
}
