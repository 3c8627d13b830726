import type {FilterCriteriaValueType} from '../enums/FilterCriteriaValueType';

/** Why a filter cannot be chosen now. */
export interface FilterDisabledReason {
  title: string;
  text: string;
}

/** One node of the tree of filters. */
export interface ChargerVehicleFilter {
  /** Unique among its siblings; at the top a `ChargerVehicleFilterGroupType`. */
  id: string;
  name?: string;
  /** Tasks or vehicles behind the node. */
  count?: number;
  valueType?: FilterCriteriaValueType;
  disabled_reason?: FilterDisabledReason;
  items?: ChargerVehicleFilter[];
}
