import {useEffect, useRef} from 'react';
import {useDispatch} from 'react-redux';

import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';
import type {sparePartsActions} from '../../../rdx/service/spareParts/actions';

interface ReportedCounts {
  report?: {items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null;
  areKnown: boolean;
  areOld: boolean;
  setCounts: typeof sparePartsActions.setUsageCount;
}

/** Takes the counts over from the backend's report: at once, and then each time that it is new. */
export function useReportedCounts({report, areKnown, areOld, setCounts}: ReportedCounts) {
  const dispatch = useDispatch();
  const areTaken = useRef(false);
  useEffect(() => {
    if (!areKnown) areTaken.current = false;
    if (!areKnown || (areOld && areTaken.current)) return;
    areTaken.current = true;
    dispatch(setCounts(Object.fromEntries((report?.items ?? []).map(({item_id, quantity}) => [item_id, quantity]))));
  }, [report, areKnown, areOld, setCounts, dispatch]);
}
