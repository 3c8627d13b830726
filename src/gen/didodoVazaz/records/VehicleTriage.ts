import type {VehicleTriageComplexity} from '../enums/VehicleTriageComplexity';

/** A mechanic's estimate of how difficult the repair will be. */
export interface VehicleTriage {
  triage_complexity: VehicleTriageComplexity;
}

export interface VehicleTriageSettings {
  enabled?: boolean;
  /** Available levels in display order. */
  options?: VehicleTriageComplexity[];
}
