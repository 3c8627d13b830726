import {useCallback} from 'react';
import {useStore} from 'react-redux';

import type {RootState} from '../../rdx/rootState';
import {lockAndCompleteSafetyCheckAsyncAction} from '../../rdx/safetyCheck/actions';
import {getSafetyCheckCompleteStatus, selectReportedIssues} from '../../rdx/safetyCheck/selectors';

/** Returns a function that completes the safety check and reports the selected issues, if there are any. */
export function useCompleteSafetyCheck(vehicleUuid: string) {
  const store = useStore<RootState>();
  return useCallback(
    (options: {to_collect?: boolean} = {}) => {
      const {isSafetyCheckCompleting, isSafetyCheckCompleted} = getSafetyCheckCompleteStatus(store.getState());
      // Ignore repeated calls. The server would reject the second request, and the worker would see an error although
      // the check was completed.
      if (isSafetyCheckCompleting || isSafetyCheckCompleted) return;
      const issues = selectReportedIssues(store.getState());
      store.dispatch(
        lockAndCompleteSafetyCheckAsyncAction.request({
          vehicle_uuid: vehicleUuid,
          ...(issues.length > 0 && {vehicle_issues: issues}),
          ...options,
        }),
      );
    },
    [store, vehicleUuid],
  );
}
