import {useEffect, useRef} from 'react';
import {useDispatch} from 'react-redux';

import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';
import type {sparePartsActions} from '../../../rdx/service/spareParts/actions';

interface ApplyReportedSparePartCountsOptions {
  report?: {items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null;
  areKnown: boolean;
  areStale: boolean;
  setCounts: typeof sparePartsActions.setUsageCount;
}

/**
 * Copies the counts from the server's report into the store, first when they have loaded and then after each reload.
 */
export function useApplyReportedSparePartCounts({
  report,
  areKnown,
  areStale,
  setCounts,
}: ApplyReportedSparePartCountsOptions) {
  const dispatch = useDispatch();
  const areCountsApplied = useRef(false);
  useEffect(() => {
    if (!areKnown) areCountsApplied.current = false;
    if (!areKnown || (areStale && areCountsApplied.current)) return;
    areCountsApplied.current = true;
    dispatch(setCounts(Object.fromEntries((report?.items ?? []).map(({item_id, quantity}) => [item_id, quantity]))));
  }, [report, areKnown, areStale, setCounts, dispatch]);
}
