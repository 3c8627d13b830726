import isEqual from 'fast-deep-equal';
import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {
  batteryLogUsedSparePartsAsyncAction,
  type UsageCountMap,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryGetAvailableSparePartList,
  selectBatteryLogUsedSparePartsState,
  selectBatterySparePartsUsageCount,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import {useLastDefined} from '../../../utils/hooks/useLastDefined';

const withoutLogged = (changes: UsageCountMap, logged: UsageCountMap): UsageCountMap =>
  Object.fromEntries(Object.entries(changes).filter(([id, count]) => count !== (logged[id] ?? 0)));

/** The counts as the worker has set them, until the server has them too. */
export function useBatterySparePartsTmpUsageCount(batteryId?: string) {
  const dispatch = useDispatch();
  // A reload of the list must not lose what waits to be logged.
  const parts = useLastDefined(useSelector(selectBatteryGetAvailableSparePartList));
  const logged = useSelector(selectBatterySparePartsUsageCount);
  const {requestState, requestPayload} = useSelector(selectBatteryLogUsedSparePartsState);
  const onItsWay = requestState === NetworkRequestState.STARTED ? requestPayload?.items : undefined;
  const [changes, setChanges] = useState<UsageCountMap>({});
  useEffect(() => setChanges(current => withoutLogged(current, logged)), [logged]);

  const change = (partId: string, difference: number) =>
    setChanges(current => {
      const count = Math.max(0, (current[partId] ?? logged[partId] ?? 0) + difference);
      const next = {...current, [partId]: count};
      // A log on its way is about to change what a count is compared with.
      return onItsWay ? next : withoutLogged(next, logged);
    });
  const items = (parts ?? []).flatMap(({id, name, code, tag}) => {
    const quantity = changes[id];
    // A new log takes the place of the one on its way, so it also holds what that one changes.
    const isLogged = quantity === (logged[id] ?? 0) && !onItsWay?.some(({item_id}) => item_id === id);
    return quantity === undefined || isLogged
      ? []
      : [{item_id: id, item_name: name, item_code: code, item_tag: tag, quantity}];
  });
  return {
    tmpUsageCount: {...logged, ...changes},
    hasChanges: items.length > 0,
    handleIncrement: (partId: string) => change(partId, 1),
    handleDecrement: (partId: string) => change(partId, -1),
    logChanges: () => {
      if (batteryId && items.length && !isEqual(items, onItsWay)) {
        dispatch(batteryLogUsedSparePartsAsyncAction.request({battery_id: batteryId, items}));
      }
    },
    resetChanges: () => setChanges({}),
  };
}
