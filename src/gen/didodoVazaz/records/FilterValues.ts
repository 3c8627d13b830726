/** Unix timestamps in seconds. */
export interface FilterValuesRange {
  min?: number;
  max?: number;
}

export interface FilterValue {
  id: string;
  value?: true;
  items?: FilterValues;
  range?: FilterValuesRange;
}

/** Selected filters, keyed by filter ID. */
export type FilterValues = Partial<Record<string, FilterValue>>;
