import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {batteryLoadDetailsForServiceAsyncAction} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryDetailsForService,
  selectIsBatteryDetailsForServiceError,
  selectIsBatteryDetailsForServiceRequestInProgress,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import type {RootState} from '../../../rdx/rootState';

export const useBatteryDetailsForService = (code: string | null) => ({
  details: useSelector((state: RootState) => selectBatteryDetailsForService(state, code)),
  isLoading: useSelector((state: RootState) => selectIsBatteryDetailsForServiceRequestInProgress(state, code)),
  error: useSelector((state: RootState) => selectIsBatteryDetailsForServiceError(state, code)),
});

export function useLoadBatteryDetailsForService(code: string) {
  const dispatch = useDispatch();
  return useCallback(
    () => void dispatch(batteryLoadDetailsForServiceAsyncAction.request({scanned_code: code})),
    [dispatch, code],
  );
}
