import sumBy from 'lodash/sumBy';
import {useState} from 'react';

import {type CountedSparePart, toSparePartReportItem} from '../../rdx/service/spareParts/toSparePartReportItem';

/**
 * Keeps track of spare part counts that the worker has changed but not saved yet. Stores the new totals instead of the
 * differences. If a save succeeds but its response is lost, the reloaded counts already include the change, and a
 * stored difference would be added twice. Set `areStale` if the loaded counts may be outdated. When saving, the
 * differences are then added to the server's current counts.
 */
export function useUnsavedSparePartCounts(spareParts: readonly CountedSparePart[], areStale = false) {
  const [counts, setCounts] = useState<Record<string, number>>({});
  const getCount = (part: CountedSparePart) => counts[part.id] ?? part.count;
  const changedParts = spareParts.filter(part => getCount(part) !== part.count);
  const items = changedParts.map(part => ({
    ...toSparePartReportItem({...part, count: getCount(part)}),
    difference: getCount(part) - part.count,
    isStale: areStale,
  }));
  const changeBy = (difference: number) => (id: string) => {
    const stored = spareParts.find(part => part.id === id)?.count ?? 0;
    setCounts(current => ({...current, [id]: Math.max(0, (current[id] ?? stored) + difference)}));
  };
  return {
    spareParts: spareParts.map(part => ({...part, count: getCount(part)})),
    items,
    /** Change in the total number of parts. */
    difference: sumBy(items, 'difference'),
    /** True if the worker has changed the part's count, even if the new count has been saved since. */
    hasChanged: (id: string) => id in counts,
    increase: changeBy(1),
    decrease: changeBy(-1),
  };
}
