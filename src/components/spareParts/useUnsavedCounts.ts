import {useState} from 'react';

import {type CountedSparePart, toReportItem} from '../../rdx/service/spareParts/toReportItem';

/**
 * Counts that the backend does not know yet. They are kept as what the worker saw, not as differences: if a log got
 * through and only its answer was lost, the reloaded counts must not grow by it again. Only when the stored counts are
 * old do the differences go out.
 */
export function useUnsavedCounts(spareParts: readonly CountedSparePart[], areOld = false) {
  const [counts, setCounts] = useState<Record<string, number>>({});
  const shown = spareParts.map(part => ({...part, count: counts[part.id] ?? part.count}));
  const items = shown.flatMap((part, index) => {
    const difference = part.count - spareParts[index]!.count;
    return difference ? [{...toReportItem(part), difference, isOld: areOld}] : [];
  });
  const changeBy = (difference: number) => (id: string) => {
    const stored = spareParts.find(part => part.id === id)?.count ?? 0;
    setCounts(current => ({...current, [id]: Math.max(0, (current[id] ?? stored) + difference)}));
  };
  return {
    spareParts: shown,
    items,
    /** By how many pieces the total grows. */
    difference: shown.reduce((sum, part, index) => sum + part.count - spareParts[index]!.count, 0),
    increase: changeBy(1),
    decrease: changeBy(-1),
  };
}
