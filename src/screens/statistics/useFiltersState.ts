import {useCallback, useState} from 'react';

import {emptyStatisticsFilters, type StatisticsFilters} from '../../rdx/statistics/charger/filters';

export type StatisticsFilterKind = keyof StatisticsFilters;
export type FilterChangeHandler = (kind: StatisticsFilterKind, value: string, selected: boolean) => void;

function withChangedFilter(filters: StatisticsFilters, kind: StatisticsFilterKind, value: string, selected: boolean) {
  const list: string[] = filters[kind] ?? [];
  if (list.includes(value) === selected) return filters;
  return {...filters, [kind]: selected ? [...list, value] : list.filter(other => other !== value)};
}

/** Manages the filters of one screen. They are lost when the screen closes. */
export function useFiltersState(initial: StatisticsFilters = emptyStatisticsFilters) {
  const [filters, setFilters] = useState(initial);
  const onChange = useCallback<FilterChangeHandler>(
    (kind, value, selected) => setFilters(current => withChangedFilter(current, kind, value, selected)),
    [],
  );
  // Removes all filters, including the initial ones.
  const onReset = useCallback(() => setFilters(emptyStatisticsFilters), []);
  return {filters, onChange, onReset};
}
