import {useEffect, useRef} from 'react';
import {useDispatch} from 'react-redux';

import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';
import type {sparePartsActions} from '../../../rdx/service/spareParts/actions';

interface ApplyReportedSparePartCountsOptions {
  report?: {items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null;
  areCountsLoaded: boolean;
  areCountsStale: boolean;
  setCounts: typeof sparePartsActions.setUsageCount;
}

/**
 * Copies the counts from the server's report into the store, first when they have loaded and then after each reload.
 */
export function useApplyReportedSparePartCounts({
  report,
  areCountsLoaded,
  areCountsStale,
  setCounts,
}: ApplyReportedSparePartCountsOptions) {
  const dispatch = useDispatch();
  const hasAppliedReport = useRef(false);
  useEffect(() => {
    if (!areCountsLoaded) {
      hasAppliedReport.current = false;
      return;
    }
    // During a reload, the old report may not contain the worker's latest changes.
    if (areCountsStale && hasAppliedReport.current) return;
    hasAppliedReport.current = true;
    dispatch(setCounts(Object.fromEntries((report?.items ?? []).map(({item_id, quantity}) => [item_id, quantity]))));
  }, [report, areCountsLoaded, areCountsStale, setCounts, dispatch]);
}
