import type {ChargerVehicleFilter} from '../../../gen/didodoVazaz/records/ChargerVehicleFilter';
import type {FilterValue, FilterValues, FilterValuesRange} from '../../../gen/didodoVazaz/records/FilterValues';

/** Age range in seconds. Converted to timestamps when a request is sent. */
export interface FilterStateRange {
  older_than?: number;
  newer_than?: number;
}

export interface FilterStateEntry {
  value?: boolean;
  /** Selection of the child filters. */
  items?: FiltersState;
  range?: FilterStateRange;
}

/** The worker's selection. It has the same structure as the server's filter tree. */
export type FiltersState = Partial<Record<string, FilterStateEntry>>;

export function getFilterEntry(filters: FiltersState, [id, ...rest]: readonly string[]): FilterStateEntry | undefined {
  const entry = id === undefined ? undefined : filters[id];
  return rest.length ? getFilterEntry(entry?.items ?? {}, rest) : entry;
}

/**
 * Returns a copy of the filters with a new entry at the given path. The old entry is replaced completely, including the
 * selection of its child filters.
 */
export function withFilterEntry(
  filters: FiltersState,
  [id, ...rest]: readonly string[],
  entry: FilterStateEntry,
): FiltersState {
  if (id === undefined) return filters;
  const parent = filters[id];
  return {
    ...filters,
    [id]: rest.length ? {...parent, items: withFilterEntry(parent?.items ?? {}, rest, entry)} : entry,
  };
}

function toTimestampRange({older_than: olderThan, newer_than: newerThan, ...rest}: FilterStateRange, now: number) {
  const bounds: FilterValuesRange = rest;
  if (olderThan !== undefined) return {...bounds, max: Math.floor(now - olderThan)};
  return newerThan === undefined ? bounds : {...bounds, min: Math.floor(now - newerThan)};
}

/** Converts the selection to the server's format. `now` is a Unix timestamp in seconds. */
export function convertFilterStateToFilterValue(filters: FiltersState, now = Date.now() / 1000): FilterValues {
  const values: FilterValues = {};
  for (const [id, {value, items, range} = {}] of Object.entries(filters)) {
    const inner = value === false ? {} : convertFilterStateToFilterValue(items ?? {}, now);
    const member: FilterValue = range
      ? {id, range: toTimestampRange(range, now)}
      : {id, ...(value && {value}), ...(Object.keys(inner).length > 0 && {items: inner})};
    if (Object.keys(member).length > 1) values[id] = member;
  }
  return values;
}

/**
 * Returns the new tree, with two exceptions. Filters that are switched off keep their children from the previous tree.
 * Selected filters that are missing from the new tree stay in it, so that the worker can deselect them.
 */
export function mergeFilterTrees(
  next: ChargerVehicleFilter[] = [],
  previous: ChargerVehicleFilter[] = [],
  chosen?: FiltersState,
): ChargerVehicleFilter[] {
  if (!previous.length || !chosen) return next;
  const merged = next.map(node => {
    if (!node.items) return node;
    const old = previous.find(({id}) => id === node.id)?.items;
    const entry = chosen[node.id];
    return {
      ...node,
      items: entry?.value === false ? (old ?? node.items) : mergeFilterTrees(node.items, old, entry?.items),
    };
  });
  const missing = previous.filter(({id}) => chosen[id]?.value && !next.some(node => node.id === id));
  return [...merged, ...missing.map(node => ({...node, count: 0}))];
}

/** Deselects all disabled filters and their children. */
export function clearDisabledFiltersFromState(filters: FiltersState, tree: ChargerVehicleFilter[]): FiltersState {
  const result = {...filters};
  for (const {id, disabled_reason: reason, items} of tree) {
    const entry = result[id];
    if (!entry) continue;
    if (reason) delete result[id];
    else if (entry.items && items) result[id] = {...entry, items: clearDisabledFiltersFromState(entry.items, items)};
  }
  return result;
}
