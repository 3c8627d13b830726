import mapValues from 'lodash/mapValues';
import omit from 'lodash/omit';
import pickBy from 'lodash/pickBy';
import {useCallback, useLayoutEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {isAnswerLost} from '../../../http/isAnswerLost';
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
import {findLostShare} from '../../../rdx/helpers/logInOrder';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import {useLastDefined} from '../../../utils/hooks/useLastDefined';
import {useLatest} from '../../../utils/hooks/useLatest';

const subtract = (changes: UsageCountMap, others: UsageCountMap): UsageCountMap =>
  Object.fromEntries(Object.entries(changes).map(([id, change]) => [id, change - (others[id] ?? 0)]));

/**
 * The counts as the worker has set them, until the server has them too. A screen that sends on a press `keepsFailed`
 * changes for the next; one that sends by itself drops them.
 */
export function useBatterySparePartsTmpUsageCount(batteryId?: string, {keepsFailed = false} = {}) {
  const dispatch = useDispatch();
  // A list that was given up must not take with it what waits to be logged.
  const parts = useLastDefined(useSelector(selectBatteryGetAvailableSparePartList));
  const logged = useSelector(selectBatterySparePartsUsageCount);
  const isReportNew = useSelector(selectIsBatteryGetOpenUsedSparePartsSuccessful);
  const {requestState, requestPayload, requestError} = useSelector(selectBatteryLogUsedSparePartsState);
  const onItsWay = requestState === NetworkRequestState.STARTED ? requestPayload?.items : undefined;
  /** By how much the worker has changed each count: others may change it too. */
  const [changes, setChanges] = useState<UsageCountMap>({});
  /** The part of them that the last log holds. */
  const sent = useRef<UsageCountMap>({});
  const dropSent = useCallback((kept: UsageCountMap = {}) => {
    const dropped = subtract(sent.current, kept);
    sent.current = kept;
    setChanges(all => subtract(all, dropped));
  }, []);
  // Before the counts are drawn that now hold them.
  useLayoutEffect(() => {
    if (requestState === NetworkRequestState.SUCCESS) dropSent();
  }, [requestState, dropSent]);

  /** The logs of each part whose answers were lost, until the next report shows what they have done. */
  const lost = useRef<Record<string, {before: number; differences: number[]}>>({});
  useLayoutEffect(() => {
    for (const {item_id: id, quantity, difference} of requestPayload?.items ?? []) {
      if (requestState === NetworkRequestState.SUCCESS) delete lost.current[id];
      if (!isAnswerLost(requestError)) continue;
      // The log may be another screen's.
      const change = sent.current[id] ?? difference;
      lost.current[id] ??= {before: quantity - change, differences: []};
      lost.current[id].differences.push(change);
    }
  }, [requestState, requestPayload, requestError]);
  const latestChanges = useLatest(changes);
  useLayoutEffect(() => {
    if (!isReportNew || !Object.keys(lost.current).length) return;
    const settled = mapValues(lost.current, ({before, differences}, id) => {
      const failed = sent.current[id];
      const change = latestChanges.current[id];
      if (failed && failed === change && !keepsFailed) return failed;
      // What waits for a second try is no change any more as far as the report holds it.
      return failed || change ? findLostShare((logged[id] ?? 0) - before, differences) : 0;
    });
    sent.current = omit(sent.current, Object.keys(settled));
    lost.current = {};
    setChanges(all => subtract(all, settled));
  }, [isReportNew, logged, keepsFailed, latestChanges]);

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
          items: items.map(item => ({
            ...item,
            difference: (isReportNew ? changes : unsent)[item.item_id] ?? 0,
            isOld: !isReportNew,
          })),
        }),
      );
      sent.current = changes;
    },
    /** What was counted since stays. After a lost answer such a part keeps its number until the report comes. */
    dropFailed: () => dropSent(pickBy(sent.current, (change, id) => id in lost.current && changes[id] !== change)),
    resetChanges: () => setChanges({}),
  };
}
