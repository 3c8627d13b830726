import type {FilterCriteriaValueType} from '../enums/FilterCriteriaValueType';

/** Explains why a filter is currently disabled. */
export interface FilterDisabledReason {
  title: string;
  text: string;
}

/** Node of the filter tree. */
export interface ChargerVehicleFilter {
  /** Unique among its siblings. At the top level, this is a `ChargerVehicleFilterGroupType`. */
  id: string;
  name?: string;
  /** Number of matching tasks or vehicles. */
  count?: number;
  valueType?: FilterCriteriaValueType;
  disabled_reason?: FilterDisabledReason;
  items?: ChargerVehicleFilter[];
}
