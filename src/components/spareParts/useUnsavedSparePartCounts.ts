import {useState} from 'react';

import {type CountedSparePart, toReportItem} from '../../rdx/service/spareParts/toReportItem';

/**
 * Counts that the backend does not know yet. They are kept as what the worker saw, not as differences: if a log got
 * through and only its answer was lost, the reloaded counts must not grow by it again. Only when the stored counts are
 * old do the differences go out.
 */
export function useUnsavedSparePartCounts(spareParts: readonly CountedSparePart[], areStale = false) {
  const [counts, setCounts] = useState<Record<string, number>>({});
  const displayedParts = spareParts.map(part => ({...part, count: counts[part.id] ?? part.count}));
  const items = displayedParts.flatMap((part, index) => {
    const difference = part.count - spareParts[index]!.count;
    return difference ? [{...toReportItem(part), difference, isStale: areStale}] : [];
  });
  const changeBy = (difference: number) => (id: string) => {
    const stored = spareParts.find(part => part.id === id)?.count ?? 0;
    setCounts(current => ({...current, [id]: Math.max(0, (current[id] ?? stored) + difference)}));
  };
  return {
    spareParts: displayedParts,
    items,
    /** By how many pieces the total grows. */
    difference: displayedParts.reduce((sum, part, index) => sum + part.count - spareParts[index]!.count, 0),
    increase: changeBy(1),
    decrease: changeBy(-1),
  };
}
