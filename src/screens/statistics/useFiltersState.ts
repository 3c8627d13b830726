import {useCallback, useState} from 'react';

import {emptyStatisticsFilters, type StatisticsFilters} from '../../rdx/statistics/charger/filters';

export type StatisticsFilterKind = keyof StatisticsFilters;
export type FilterChangeHandler = (kind: StatisticsFilterKind, value: string, selected: boolean) => void;

function changeFilters(filters: StatisticsFilters, kind: StatisticsFilterKind, value: string, selected: boolean) {
  const list: string[] = filters[kind] ?? [];
  if (list.includes(value) === selected) return filters;
  return {...filters, [kind]: selected ? [...list, value] : list.filter(other => other !== value)};
}

/** The filters of one screen, which end with it. */
export function useFiltersState(initial: StatisticsFilters = emptyStatisticsFilters) {
  const [filters, setFilters] = useState(initial);
  const onChange = useCallback<FilterChangeHandler>(
    (kind, value, selected) => setFilters(current => changeFilters(current, kind, value, selected)),
    [],
  );
  // Not the initial ones: a reset leaves no filter.
  const onReset = useCallback(() => setFilters(emptyStatisticsFilters), []);
  return {filters, onChange, onReset};
}
