import {useCallback, useLayoutEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {
  batteryLogUsedSparePartsAsyncAction,
  type UsageCountMap,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryGetAvailableSparePartList,
  selectBatteryLogUsedSparePartsState,
  selectBatterySparePartsUsageCount,
  selectIsBatteryGetOpenUsedSparePartsSuccessful,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import {useLastDefined} from '../../../utils/hooks/useLastDefined';

const subtract = (changes: UsageCountMap, others: UsageCountMap): UsageCountMap =>
  Object.fromEntries(Object.entries(changes).map(([id, change]) => [id, change - (others[id] ?? 0)]));

/** The counts as the worker has set them, until the server has them too. */
export function useBatterySparePartsTmpUsageCount(batteryId?: string) {
  const dispatch = useDispatch();
  // A list that was given up must not take with it what waits to be logged.
  const parts = useLastDefined(useSelector(selectBatteryGetAvailableSparePartList));
  const logged = useSelector(selectBatterySparePartsUsageCount);
  const isReportNew = useSelector(selectIsBatteryGetOpenUsedSparePartsSuccessful);
  const {requestState, requestPayload} = useSelector(selectBatteryLogUsedSparePartsState);
  const onItsWay = requestState === NetworkRequestState.STARTED ? requestPayload?.items : undefined;
  /** By how much the worker has changed each count: others may change it too. */
  const [changes, setChanges] = useState<UsageCountMap>({});
  /** The part of them that the last log holds. */
  const sent = useRef<UsageCountMap>({});
  const dropSent = useCallback(() => {
    const {current} = sent;
    sent.current = {};
    setChanges(all => subtract(all, current));
  }, []);
  // Before the counts are drawn that now hold them.
  useLayoutEffect(() => {
    if (requestState === NetworkRequestState.SUCCESS) dropSent();
  }, [requestState, dropSent]);

  const getCount = (id: string) => Math.max(0, (logged[id] ?? 0) + (changes[id] ?? 0));
  const change = (partId: string, difference: number) =>
    setChanges(current => ({
      ...current,
      [partId]: Math.max(-(logged[partId] ?? 0), (current[partId] ?? 0) + difference),
    }));
  const items = (parts ?? []).flatMap(({id, name, code, tag}) => {
    // A new log takes the place of the one on its way, so it also holds what that one changes.
    if (!changes[id] && !onItsWay?.some(({item_id}) => item_id === id)) return [];
    return [{item_id: id, item_name: name, item_code: code, item_tag: tag, quantity: getCount(id)}];
  });
  return {
    tmpUsageCount: {...logged, ...Object.fromEntries(Object.keys(changes).map(id => [id, getCount(id)]))},
    hasChanges: items.length > 0,
    handleIncrement: (partId: string) => change(partId, 1),
    handleDecrement: (partId: string) => change(partId, -1),
    logChanges: () => {
      const unsent = onItsWay ? subtract(changes, sent.current) : changes;
      if (!batteryId || !items.length || !Object.values(unsent).some(Boolean)) return;
      dispatch(
        batteryLogUsedSparePartsAsyncAction.request({
          battery_id: batteryId,
          items: isReportNew ? items : items.map(item => ({...item, difference: unsent[item.item_id] ?? 0})),
        }),
      );
      sent.current = changes;
    },
    /** For a log that was refused: what was counted since stays. */
    dropSent,
    resetChanges: () => setChanges({}),
  };
}
