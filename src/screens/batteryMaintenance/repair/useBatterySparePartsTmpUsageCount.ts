import mapValues from 'lodash/mapValues';
import {useLayoutEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {isResponseLost} from '../../../http/isResponseLost';
import {batteryLogUsedSparePartsAsyncAction} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryGetAvailableSparePartList,
  selectBatteryLogUsedSparePartsState,
  selectBatterySparePartsUsageCount,
  selectIsBatteryUsedPartsReportLoaded,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import {toSparePartReportItem} from '../../../rdx/service/spareParts/toSparePartReportItem';
import {useLastDefinedValue} from '../../../utils/hooks/useLastDefinedValue';
import {
  getPendingCountDifference,
  type PendingCountChanges,
  withChangesMarkedAsSent,
  withCountChange,
  withLostLogResponse,
  withLostLogResponsesResolved,
  withoutFailedChanges,
  withoutLoggedChanges,
} from './pendingCountChanges';

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

/** Manages the spare part counts on the repair card, including changes that the server hasn't saved yet. */
export function useBatterySparePartsTmpUsageCount(batteryId?: string) {
  const dispatch = useDispatch();
  const storedParts = useSelector(selectBatteryGetAvailableSparePartList);
  // Keep using the last list after it's reset in the store, because it's needed to save pending changes.
  const parts = useLastDefinedValue(storedParts);
  const logged = useSelector(selectBatterySparePartsUsageCount);
  const isReportUpToDate = useSelector(selectIsBatteryUsedPartsReportLoaded);
  const {requestState, requestPayload, requestError} = useSelector(selectBatteryLogUsedSparePartsState);
  const [changes, setChanges] = useState<PendingCountChanges>({});

  // Remove saved changes in layout effects, before the next paint. Otherwise, they would briefly be counted twice,
  // because the stored counts already include them.
  const previousState = useRef(requestState);
  useLayoutEffect(() => {
    const items = requestPayload?.items ?? [];
    if (requestState === SUCCESS) setChanges(all => withoutLoggedChanges(all, items));
    if (isResponseLost(requestError)) setChanges(all => withLostLogResponse(all, items));
    // This transition means that the worker has dismissed the error.
    if (requestState === NOT_REQUESTED && previousState.current === ERROR) setChanges(withoutFailedChanges);
    previousState.current = requestState;
  }, [requestState, requestPayload, requestError]);
  useLayoutEffect(() => {
    if (isReportUpToDate) setChanges(all => withLostLogResponsesResolved(all, logged));
  }, [isReportUpToDate, logged]);

  const totals = mapValues(changes, getPendingCountDifference);
  const itemsInFlight = requestState === STARTED ? requestPayload?.items : undefined;
  const unsent = itemsInFlight ? mapValues(changes, 'unsent') : totals;
  const getCount = (id: string) => Math.max(0, (logged[id] ?? 0) + (totals[id] ?? 0));
  const changeCount = (id: string, difference: number) =>
    setChanges(all => {
      const count = (logged[id] ?? 0) + getPendingCountDifference(all[id]);
      // Don't let the count become negative.
      return withCountChange(all, id, Math.max(-count, difference));
    });
  const logChanges = () => {
    const hasUnsentChange = Object.values(unsent).some(Boolean);
    if (!batteryId || !hasUnsentChange) return;
    // A new log request replaces the one in flight, so it must also include the parts in that request.
    const isInLog = (partId: string) => totals[partId] || itemsInFlight?.some(({item_id}) => item_id === partId);
    const items = (parts ?? [])
      .filter(({id}) => isInLog(id))
      .map(part => ({
        ...toSparePartReportItem({...part, count: getCount(part.id)}),
        difference: (isReportUpToDate ? totals : unsent)[part.id] ?? 0,
        isStale: !isReportUpToDate,
      }));
    if (!items.length) return;
    dispatch(batteryLogUsedSparePartsAsyncAction.request({battery_id: batteryId, items}));
    setChanges(withChangesMarkedAsSent);
  };
  return {
    tmpUsageCount: {...logged, ...mapValues(changes, (_, id) => getCount(id))},
    handleIncrement: (partId: string) => changeCount(partId, 1),
    handleDecrement: (partId: string) => changeCount(partId, -1),
    logChanges,
    resetChanges: () => setChanges({}),
  };
}
