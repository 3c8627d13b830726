import {useCallback} from 'react';
import {useStore} from 'react-redux';

import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryGetAvailableSparePartListState,
  selectBatteryGetOpenUsedSparePartsState,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import type {RootState} from '../../../rdx/rootState';

/** Loads the parts of a repair and what it has used of them, each only if it is missing or wanted afresh. */
export function useLoadBatteryParts() {
  const {dispatch, getState} = useStore<RootState>();
  return useCallback(
    (battery_id: string, {isStale = false} = {}) => {
      const isMissing = ({requestState}: {requestState: NetworkRequestState}) =>
        requestState === NetworkRequestState.NOT_REQUESTED;
      if (isStale || isMissing(selectBatteryGetAvailableSparePartListState(getState()))) {
        dispatch(batteryGetAvailableSparePartListAsyncAction.request({battery_id}));
      }
      if (isStale || isMissing(selectBatteryGetOpenUsedSparePartsState(getState()))) {
        dispatch(batteryGetOpenUsedSparePartsAsyncAction.request({battery_id}));
      }
    },
    [dispatch, getState],
  );
}
