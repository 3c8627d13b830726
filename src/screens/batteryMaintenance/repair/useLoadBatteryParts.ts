import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';

/** Loads the parts of a repair and what it has used of them. */
export function useLoadBatteryParts() {
  const dispatch = useDispatch();
  return useCallback(
    (battery_id: string) => {
      dispatch(batteryGetAvailableSparePartListAsyncAction.request({battery_id}));
      dispatch(batteryGetOpenUsedSparePartsAsyncAction.request({battery_id}));
    },
    [dispatch],
  );
}
