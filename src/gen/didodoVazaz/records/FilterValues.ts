/** Unix seconds. */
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

/** The chosen filters, by id of the node. */
export type FilterValues = Partial<Record<string, FilterValue>>;
