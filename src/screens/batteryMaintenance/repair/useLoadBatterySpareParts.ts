import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';

/** Returns a function that loads the available spare parts, and how many of each have been used in the repair. */
export function useLoadBatterySpareParts() {
  const dispatch = useDispatch();
  return useCallback(
    (battery_id: string) => {
      dispatch(batteryGetAvailableSparePartListAsyncAction.request({battery_id}));
      dispatch(batteryGetOpenUsedSparePartsAsyncAction.request({battery_id}));
    },
    [dispatch],
  );
}
