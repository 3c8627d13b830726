import {useEffect, useRef} from 'react';
import {useDispatch} from 'react-redux';

import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';
import type {sparePartsActions} from '../../../rdx/service/spareParts/actions';

interface ReportedCountsOptions {
  report?: {items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null;
  areKnown: boolean;
  areStale: boolean;
  setCounts: typeof sparePartsActions.setUsageCount;
}

/** Takes the counts over from the backend's report: at once, and then each time that it is new. */
export function useReportedCounts({report, areKnown, areStale, setCounts}: ReportedCountsOptions) {
  const dispatch = useDispatch();
  const areCountsApplied = useRef(false);
  useEffect(() => {
    if (!areKnown) areCountsApplied.current = false;
    if (!areKnown || (areStale && areCountsApplied.current)) return;
    areCountsApplied.current = true;
    dispatch(setCounts(Object.fromEntries((report?.items ?? []).map(({item_id, quantity}) => [item_id, quantity]))));
  }, [report, areKnown, areStale, setCounts, dispatch]);
}
